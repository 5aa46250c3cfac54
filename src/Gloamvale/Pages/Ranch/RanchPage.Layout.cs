/*
 * Builds the fixed parts of the ranch page: the layer for the figures' buttons, a hint, the footer
 * with tabs and buttons, and a cover. The constructor adds them from back to front, then binds to
 * the model. Each time the binding runs, it refreshes hint and tabs and calls LetOut, which fills
 * the field. The footer's actions only complete tasks or open the dialog; the rest of the class
 * does the work.
 */
using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.Pages.Ranch;

public sealed partial class RanchPage
{
    private const float FooterHeight = 330;

    private readonly QuarnObject _enemyContainer;
    private readonly QuarnObject _cover;
    private readonly RanchTab[] _enemyTypeTabs;

    private RanchPage(QuarnObject page)
    {
        _enemyContainer = new QuarnObject("Field", RectTransform.Fill(), page);
        var hint = page.AddChild("Hint", RectTransform.At(Alignment.MiddleCenter, 600, 88, 0, 100), new Panel
        {
            Color = Palette.Panel.WithAlpha(0.92f),
            ReceivesPointer = false,
        }).Object;
        hint.AddChild("Text", RectTransform.Fill(new Edges(20, 20, 0, 0)), new Text
        {
            Content = TermDefinition.FavoriteMonstersDialog.NoCapturedMonstersMessage,
            MostLines = 2,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        var footer = page.AddChild("Footer", RectTransform.At(Alignment.LowerCenter, Screen.ReferenceSize.X, FooterHeight), new Image
        {
            Color = Palette.Ink,
            Gradient = new Gradient(Color.White.WithAlpha(0), Color.White),
            ReceivesPointer = false,
        }).Object;
        footer.AddComponent(new VerticalLayoutGroup { Padding = new Edges(12, 12, 0, 28), Spacing = 20, ChildAlignment = Alignment.LowerCenter });

        var tabs = footer.AddChild("Tabs", new RectTransform(), new HorizontalLayoutGroup { Spacing = 6 }).Object;
        // The tabs stand in the order of the enum's values, 0 to 5, so a tab's index equals its
        // type's number. AddRanchEnemyType counts on this when it casts an index back to a type.
        _enemyTypeTabs = [.. Enum.GetValues<RanchEnemyType>().Select(type => new RanchTab(tabs, type, () => ChangeEnemyType(type)))];

        var buttons = footer.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        AddButton(TermDefinition.Common.Back, GamePad.ButtonType.B, () => _return.TrySetResult()).Sound = SoundEffects.SystemCancel;
        AddButton(TermDefinition.FavoriteMonstersDialog.Edit, GamePad.ButtonType.Y, () => FireAndForget(EditFavoritesAsync()));

        // Added last so that it lies over field and footer alike. It is clear but takes the
        // pointer, and RanchPageCharacter activates it while a clicked monster flinches and its
        // gallery page is open.
        _cover = page.AddChild("Cover", RectTransform.Fill(), new Image { Color = Color.Clear }).Object;
        _cover.ActiveSelf = false;

        Show(() => Model, model =>
        {
            // This asks for tamed monsters of any kind, so an empty favourites field alone does
            // not bring up the hint.
            hint.ActiveSelf = model.GalleryModel.GetTamedCount() == 0;
            foreach (var tab in _enemyTypeTabs)
            {
                tab.Show(model);
            }

            LetOut(model);
        });

        CommonButton AddButton(string label, GamePad.ButtonType key, Action clicked)
        {
            var button = ButtonFrame.Add(buttons, label, new CommonButton());
            button.Bind(key, clicked);
            button.UIButton.IsNavigable = false;
            return button;
        }
    }

    public static Template Template { get; } = Template.For("Pages/RanchPage", static () =>
    {
        var page = new QuarnObject(nameof(RanchPage), RectTransform.Fill());
        return page.AddComponent(new RanchPage(page));
    });
}
