using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>
/// Lies behind windows and story scenes and keeps the page dark for a moment after the last one has closed. Another often follows
/// at once, and the page would flash between the two.
/// </summary>
/// <param name="panels">Carry the windows and the scenes.</param>
public sealed class WindowShade(params QuarnObject[] panels) : QuarnBehaviour
{
    /// <summary>How dark a window makes the page.</summary>
    internal const float Opacity = 0.7f;

    /// <summary>How long the next window may take to appear.</summary>
    private const float HoldSeconds = 0.05f;

    private const float FadeSeconds = 0.1f;

    private readonly CanvasGroup _group = new() { Alpha = 0, BlocksPointer = false };
    private float _darkness;
    private float _secondsLeft;

    protected override void Awake()
    {
        Object.AddComponent(new Image { Color = Palette.Ink });
        Object.AddComponent(_group);
    }

    protected override void LateUpdate()
    {
        var windows = GetDarknessOfWindows();
        if (windows > 0)
        {
            (_darkness, _secondsLeft) = (MathF.Max(windows, _darkness), HoldSeconds);
        }
        else if ((_secondsLeft -= Time.UnscaledDeltaTime) < 0)
        {
            _darkness = MathF.Max(0, _darkness - Opacity * Time.UnscaledDeltaTime / FadeSeconds);
        }

        // What the windows' own dark lacks.
        _group.Alpha = 1 - (1 - _darkness) / (1 - windows);
    }

    private float GetDarknessOfWindows()
    {
        var darkest = 0f;
        foreach (var panel in panels)
        {
            foreach (var window in panel.Transform.Children)
            {
                if (window != Transform && window.Object.GetComponent<CanvasGroup>() is { } group && window.Object.GetComponent<Image>() is { } dark)
                {
                    darkest = MathF.Max(darkest, group.Alpha * MathF.Min(Opacity, dark.Color.A * dark.Tint.A));
                }
            }
        }

        return darkest;
    }
}
