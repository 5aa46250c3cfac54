using InGame;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

public sealed partial class CreditTitleDialog
{
    private const float ButtonWidth = 200;

    private readonly CanvasGroup _title = new() { Alpha = 0 };
    private readonly ListView _list = new();
    private readonly PvScrollRect _scroll = new();

    private CreditTitleDialog(QuarnObject root)
    {
        var screen = Screen.ReferenceSize;
        root.AddComponent(new Image { Color = Palette.Ink });
        var background = root.AddChild("Background", RectTransform.Fill(), new Image { Color = new Color(0.35f, 0.35f, 0.45f) });
        var front = root.AddChild("Front", RectTransform.Fill(), new CanvasGroup());
        ForegroundCanvasGroup = front;

        // The logo stands in the middle of the first screen, and the last section ends in the middle of the last one.
        var roll = front.Object.AddChild("Roll", RectTransform.Fill(), _scroll).Object;
        var view = roll.AddChild("View", RectTransform.Fill(), new Mask()).Object;
        view.AddComponent(new Image { Color = Color.Clear });
        var content = view.AddChild("Content", RectTransform.Row(0, 0), new VerticalLayoutGroup { FitsHeight = true, Padding = new Edges(0, 0, 0, screen.Y / 2) }).Object;
        _scroll.Content = content.RectTransform;
        _scroll.BeginDrag.Subscribe(_ => _isSteered = true);
        var title = content.AddChild("Title", new RectTransform(), _title).Object;
        title.AddComponent(new LayoutElement { Height = new LayoutSize(screen.Y - 160) });
        title.AddChild("Logo", RectTransform.Fill(new Edges(48, 48, 0, 0)), new Image
        {
            Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/logo"),
            PreservesAspect = true,
        });
        _list.ReplacePrefabs(CreditTitleContent.Template, []);
        content.AddChild("Sections", new RectTransform(), new VerticalLayoutGroup()).Object.AddComponent(_list);

        var corner = front.Object.AddChild("Corner", RectTransform.At(Alignment.LowerRight, ButtonWidth, ButtonFrame.Height, -24, 32), new HorizontalLayoutGroup());

        // In English like the roll itself.
        var close = ButtonFrame.Add(corner.Object, "Close", new CommonButton { Sound = SoundEffects.SystemCancel });
        close.Bind(GamePad.ButtonType.B, Close);
        Show(() => Model, model =>
        {
            background.Sprite = AssetBundleAssetLoader.Load<Sprite>(BundlePath.GetBackgroundImagePath("title", model.IsDay));
            _list.DataContext = model.ContentModels;
            close.IsVisible = !model.IsAutomaticOnly;
            FirstSelected = model.IsAutomaticOnly ? null : close.Object.GetComponent<Selectable>();
            StartRoutine(Roll());
        });
    }

    public static Template Template { get; } = Template.For($"Dialogs/{nameof(CreditTitleDialog)}", static () =>
    {
        var root = new QuarnObject(nameof(CreditTitleDialog), RectTransform.Fill());
        return root.AddComponent(new CreditTitleDialog(root));
    });
}
