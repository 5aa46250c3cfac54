namespace InGame;

/// <content>What a run shows itself in.</content>
public sealed partial class MainSystem
{
    private const float MessagesBottom = 8;

    // Hides the scene until the first floor's banner covers it.
    private readonly Image _sceneTransitionMask = new() { Color = Palette.Ink };

    public UIView UIView { get; private set; } = null!;

    public KeyPad KeyPad { get; private set; } = null!;

    private DungeonMiniMapView MinimapView { get; set; } = null!;

    private DungeonMessageView MessageView { get; set; } = null!;

    private AlermEffect AlermEffect { get; set; } = null!;

    /// <param name="parent">The page.</param>
    public static MainSystem Create(QuarnObject parent) => parent.AddChild("MainSystem", RectTransform.Fill(), new MainSystem());

    public void ShowUi()
    {
        ShowMinimap();
        ShowPanels(true);
    }

    /// <summary>Story scenes have the screen for themselves.</summary>
    public void HideUi()
    {
        HideMinimap();
        ShowPanels(false);
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        KeyPad = KeyPad.Create(Object);
        UIView = UIView.Create(Object, KeyPad);
        MinimapView = Object.AddChild("Minimap", RectTransform.Fill(), new DungeonMiniMapView());
        MessageView = DungeonMessageView.Create(Object, MessagesBottom);
        AlermEffect = Object.AddChild("Alarm", RectTransform.Fill(), new AlermEffect());
        Object.AddChild("Mask", RectTransform.Fill(), _sceneTransitionMask);
    }

    private void ShowPanels(bool isShown)
    {
        KeyPad.Object.ActiveSelf = isShown;
        UIView.Object.ActiveSelf = isShown;
    }
}
