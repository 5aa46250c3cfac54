using System.Numerics;

namespace InGame;

public sealed partial class FloorTransitionView
{
    private readonly Image _background = new() { Color = Palette.Ink };
    private readonly CanvasGroup _texts = new() { BlocksPointer = false };
    private readonly Text _floorName = Centered(48, Palette.Gold);
    private readonly Text _floorNumber = Centered(72, Palette.Text);
    private readonly Text _elapsedTime = Centered(40, Palette.Text);
    private readonly Text _difference = Centered(32, Palette.Text);
    private readonly ClipAnimation _differenceMotion = new();
    private QuarnObject _timeGroup = null!;

    /// <summary>Waits hidden until it is shown.</summary>
    public static FloorTransitionView Create(QuarnObject parent, bool isDay)
    {
        var root = new QuarnObject("FloorTransition", RectTransform.Fill()) { ActiveSelf = false };
        root.Transform.SetParent(parent.Transform, worldPositionStays: false);
        return root.AddComponent(new FloorTransitionView(isDay));
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddChild("Background", RectTransform.Fill(), _background);
        var texts = Object.AddChild("Texts", RectTransform.Fill(), _texts).Object;
        texts.AddChild("Name", RectTransform.At(Alignment.MiddleCenter, 660, 64, y: 120), _floorName);
        _floorName.Object.AddChild("Line", RectTransform.At(Alignment.LowerCenter, 240, 3, y: -16), new Image { Color = Palette.Gold.WithAlpha(0.6f) });
        texts.AddChild("Number", RectTransform.At(Alignment.MiddleCenter, 660, 96, y: 16), _floorNumber);
        _timeGroup = new QuarnObject("Time", RectTransform.At(Alignment.MiddleCenter, 660, 100, y: -100), texts);
        _timeGroup.AddChild("Elapsed", RectTransform.Row(0, 52), _elapsedTime);
        _timeGroup.AddChild("Difference", RectTransform.Row(56, 44), _difference);
        _difference.Object.AddComponent(_differenceMotion);
        _differenceMotion.Add("Start", 0.3f, time => _difference.Transform.LocalScale = new Vector3(new Vector2(1.3f - time), 1));
    }

    private static Text Centered(int fontSize, Color color) =>
        new() { FontSize = fontSize, Color = color, Alignment = Alignment.MiddleCenter };
}
