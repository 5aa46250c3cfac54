/*
 * Builds the title's controls in code and keeps the buttons that the other half of the class binds
 * to the game pad. Template makes the page object and runs the constructor, which adds the
 * children and ties the start and delete buttons to their actions. What depends on the model is
 * set in Show callbacks, since the constructor runs without reading the model.
 */
namespace Pelvane.Gloamvale.Pages.Startup;

public sealed partial class StartupTitlePage
{
    /// <summary>
    /// Distance of the corner buttons from the side edges; the right one takes it negated to move
    /// inward.
    /// </summary>
    private const float Margin = 36;

    private readonly CommonButton _startButton;
    private readonly CommonButton _optionButton;
    private readonly CommonButton _backupButton;
    private readonly CommonButton _deleteButton;

    private StartupTitlePage(QuarnObject page)
    {
        var background = page.AddChild("Background", RectTransform.Fill(), new Image());
        var fireflies = page.AddChild("Fireflies", RectTransform.Fill(new Edges(0, 0, 560, 260)), new Fireflies()).Object;
        // The picture follows day and night, and the fireflies are active only at night.
        Show(() => Model.GroupModel.GameModel.HomeModel.IsDay, isDay =>
        {
            background.Sprite = Backdrop.LoadPicture("title", isDay);
            fireflies.ActiveSelf = !isDay;
        });
        page.AddChild("Logo", RectTransform.At(Alignment.UpperCenter, 648, 135, 0, -128), new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/logo") });

        var place = page.AddChild("Start", RectTransform.At(Alignment.LowerCenter, 380, 92, 0, 152), new HorizontalLayoutGroup()).Object;
        // The Start button of the pad is bound to the same action in StartInternal, so both A and
        // Start begin the game.
        _startButton = ButtonFrame.Add(place, TermDefinition.StartupTitlePage.Start, new CommonButton(), ButtonLook.Golden);
        _startButton.Text!.FontSize = 40;
        _startButton.Bind(GamePad.ButtonType.A, GameStart);

        _optionButton = AddCorner(Alignment.LowerLeft, Margin, "icon_settings", TermDefinition.OptionMenuDialog.Title);
        _backupButton = AddCorner(Alignment.LowerRight, -Margin, "icon_storehouse", TermDefinition.TitleSettingDialog.CloudMenuTitle);

        var below = page.AddChild("Delete", RectTransform.At(Alignment.LowerCenter, 340, 64, 0, 68), new HorizontalLayoutGroup()).Object;
        _deleteButton = ButtonFrame.Add(below, TermDefinition.Common.DeleteDungeonInterruptionDataAndLogout, new CommonButton());
        // The button's own layout height is set to the 64 of the row around it.
        _deleteButton.Object.GetComponent<LayoutElement>()!.Height = new LayoutSize(64);
        _deleteButton.Text!.FontSize = 26;
        _deleteButton.Bind(GamePad.ButtonType.LB, DeleteRun);
        // Only a suspended run or its waiting result can be deleted. DeleteRun and DiscardRunAsync
        // also hide the button themselves once the run is gone.
        Show(() => Model.IsDungeonSuspended, isSuspended => _deleteButton.IsVisible = isSuspended);

        page.AddChild("Version", RectTransform.At(Alignment.LowerCenter, 300, 32, 0, 18), new Text
        {
            Content = $"Ver {Platform.Version}",
            FontSize = 22,
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
        });

        // The icon's name serves as the name of the object too. The start button is centered and
        // doesn't come through here.
        CommonButton AddCorner(Alignment corner, float x, string icon, string label)
        {
            var button = RoundButton.Add(page, icon, RectTransform.At(corner, 92, 92, x, 64), icon, label);
            button.UIButton.IsNavigable = true;
            return button;
        }
    }

    public static Template Template { get; } = Template.For("Pages/StartupTitlePage", static () =>
    {
        // The object must exist first, because the constructor adds its children to it; only then
        // is the page attached to that same object as a component.
        var page = new QuarnObject("StartupTitlePage", RectTransform.Fill());
        return page.AddComponent(new StartupTitlePage(page));
    });
}
