/*
 * Awake builds the dots clear and sets the moment from which they may show; Update then works out
 * their colour and size from the time since that moment.
 */
using System.Numerics;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Three dots that swell in turn while a dialog loads. Short waits don't show them.</summary>
public sealed class DialogLoading : QuarnBehaviour
{
    private const int Dots = 3;
    private const float DotSize = 20;
    private const float HideSeconds = 0.1f;
    private const double PatienceSeconds = 0.3;

    private readonly List<Panel> _dots = [];
    private double _start;

    /// <summary>What dialogs show while they load.</summary>
    public static Template Template { get; } = Template.For("Controls/DialogLoading", () =>
        new QuarnObject("DialogLoading", RectTransform.Fill()).AddComponent(new DialogLoading()));

    protected override void Awake()
    {
        var group = Object.AddComponent(new CanvasGroup());
        // Fades the group as a whole, because Update keeps overwriting the colours of the dots.
        Object.AddComponent(new ClipAnimation()).Add("Hide", HideSeconds, time => group.Alpha = 1 - time / HideSeconds);
        _start = Time.RealTime + PatienceSeconds;
        for (var i = 0; i < Dots; i++)
        {
            // Centres the row: three dots of 20 stand at -36, 0 and 36.
            var place = RectTransform.At(Alignment.MiddleCenter, DotSize, DotSize, (i - (Dots - 1) / 2f) * DotSize * 1.8f);
            _dots.Add(Object.AddChild("Dot", place, new Panel { Color = Color.Clear, LineWidth = 0, Radius = DotSize / 2 }));
        }
    }

    protected override void Update()
    {
        var time = Time.RealTime - _start;
        // Time is negative until the patience runs out, so the dots stay clear.
        for (var i = 0; i < Dots && time > 0; i++)
        {
            // Runs between 0 and 1, each dot one radian behind the one before.
            var swelling = 0.5f + 0.5f * MathF.Sin((float)(time * 7) - i);
            // Reaches full colour after 0.2 seconds.
            _dots[i].Color = Palette.Gold.WithAlpha((float)Math.Min(1, time * 5));
            _dots[i].Transform.LocalScale = new Vector3(new Vector2(0.6f + 0.4f * swelling), 1);
        }
    }
}
