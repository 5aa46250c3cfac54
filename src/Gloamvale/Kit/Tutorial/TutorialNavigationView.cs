/*
 * Builds two frame images and a text balloon in AwakeInternal, which has to run before the public
 * methods because they use the balloon's transform. StartNavigation stretches the view over its
 * parent, shows the frame that was asked for and fits the balloon to its message.
 * SetGuideBalloonLayout then chooses the side on which the balloon hangs, and Update makes the
 * frames pulse.
 */
using System.Numerics;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Common.Tutorial;

/// <summary>Frames a control that the player should use next, and may say why in a balloon.</summary>
public sealed class TutorialNavigationView : CommonView
{
    private const float BalloonPadding = 14;
    private const float BalloonHeight = 48;
    /// <summary>
    /// In radians per second, so one pulse takes 2π / 5, about 1.26 seconds.
    /// </summary>
    private const float PulsePerSecond = 5;

    /// <summary>
    /// Starts at alpha 0, so the balloon stays hidden until StartNavigation gets a message.
    /// </summary>
    private readonly CanvasGroup _guideCanvasGroup = new() { Alpha = 0, BlocksPointer = false };
    private readonly Text _guideText = new() { FontSize = 24, Wraps = false, Alignment = Alignment.MiddleCenter, Color = Palette.Outline, ReceivesPointer = false };
    /// <summary>
    /// The order counts: the two properties below pick the square at 0 and the circle at 1.
    /// </summary>
    private readonly Image[] _highlightImages = [CreateImage("highlight_square"), CreateImage("highlight_circle")];
    /// <summary>
    /// Null until AwakeInternal has made it.
    /// </summary>
    private RectTransform _balloon = null!;

    public enum NavigationType
    {
        Square = 0,
        Circle = 1,
    }

    public static Template Template { get; } = Template.For(
        "Prefabs/UI/TutorialNavigation", () => new QuarnObject("TutorialNavigation", new RectTransform()).AddComponent(new TutorialNavigationView()));

    /// <summary>Empty while the balloon says nothing.</summary>
    public Rect BalloonBounds => _guideText.Content.Length > 0 ? _balloon.WorldBounds : default;

    private Image SqureImage => _highlightImages[0];

    private Image CircleImage => _highlightImages[1];

    /// <param name="target">The control, of which this is a child.</param>
    /// <param name="type">The form of the frame.</param>
    /// <param name="message">What the balloon says; without it there is none.</param>
    public void StartNavigation(QuarnObject target, NavigationType type, string? message)
    {
        (RectTransform.AnchorMin, RectTransform.AnchorMax) = (Vector2.Zero, Vector2.One);
        (RectTransform.SizeDelta, RectTransform.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);

        // Behind the control's key cap and count.
        Transform.SiblingIndex = 0;
        SqureImage.Object.ActiveSelf = type == NavigationType.Square;
        CircleImage.Object.ActiveSelf = type == NavigationType.Circle;
        _guideText.Content = message ?? "";
        // Measures the text set just above, so the order matters; a preferred width of 100 gives
        // 100 + 2 * 14 = 128.
        _balloon.SetSize(Axis.Horizontal, _guideText.PreferredWidth + 2 * BalloonPadding);
        // The group sits on the balloon's object, so this hides panel and text together but leaves
        // the frame visible.
        _guideCanvasGroup.Alpha = string.IsNullOrEmpty(message) ? 0 : 1;
    }

    /// <summary>Keeps the balloon on the screen.</summary>
    public void SetGuideBalloonLayout(bool isLeftHanded)
    {
        var side = new Vector2(isLeftHanded ? 0 : 1, 1);
        (_balloon.AnchorMin, _balloon.AnchorMax) = (side, side);
        // The pivot shares the anchor's side, so a longer text grows inward across the control; Y
        // 0 against the anchor's Y 1 keeps the balloon outside its edge.
        _balloon.Pivot = side with { Y = 0 };
        _balloon.AnchoredPosition = new Vector2(0, 18);
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        foreach (var image in _highlightImages)
        {
            // Negative edges let the frame reach 10 units beyond the control.
            Object.AddChild("Highlight", RectTransform.Fill(new Edges(-10)), image);
        }

        // The width stays 0 until StartNavigation measures a text.
        _balloon = RectTransform.At(Alignment.UpperRight, 0, BalloonHeight);
        var balloon = Object.AddChild("Balloon", _balloon, _guideCanvasGroup).Object;
        balloon.AddComponent(new Panel { Color = Palette.Text, LineColor = Palette.Outline, ReceivesPointer = false });
        balloon.AddChild("Text", RectTransform.Fill(), _guideText);
    }

    protected override void Update()
    {
        // The sine runs from -1 to 1, so the scale swings between 0.96 and 1.04.
        var scale = 1 + 0.04f * MathF.Sin((float)(Time.RealTime * PulsePerSecond));
        foreach (var image in _highlightImages)
        {
            image.Transform.LocalScale = new Vector3(scale, scale, 1);
        }
    }

    private static Image CreateImage(string name) =>
        new() { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{name}"), ReceivesPointer = false };
}
