/*
 * Creates a fixed set of lights in Awake and computes the place and alpha of each in Update from
 * the clock and its index alone, so no motion is remembered between frames.
 */
using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>Small lights that drift about their rectangle and glow in turn.</summary>
public sealed class Fireflies : QuarnBehaviour
{
    private const int Count = 14;
    private const float Size = 7;

    /// <summary>Its multiples spread evenly, however many there are.</summary>
    private const float GoldenRatio = 0.618034f;

    private readonly List<Panel> _lights = [];

    protected override void Awake()
    {
        for (var i = 0; i < Count; i++)
        {
            var light = new Panel { Color = Color.Clear, Radius = Size, LineWidth = 0, ReceivesPointer = false };
            _lights.Add(Object.AddChild("Light", RectTransform.At(Alignment.LowerLeft, Size, Size), light));
        }
    }

    protected override void Update()
    {
        for (var i = 0; i < Count; i++)
        {
            // Speeds run from 0.5 to 0.86 in four steps, and the offset of 2.4 per index keeps
            // neighbours out of step.
            var phase = (float)Time.RealTime * (0.5f + i % 4 * 0.12f) + i * 2.4f;
            // Light 0 is at home at 0.036 of the width and light 13 at 0.964, while the heights go
            // 0, 0.618, 0.236, 0.854 and so on.
            var home = new Vector2((i + 0.5f) / Count, i * GoldenRatio % 1) * RectTransform.Size;
            _lights[i].RectTransform.AnchoredPosition = home + new Vector2(34 * MathF.Sin(phase * 0.7f), 22 * MathF.Sin(phase));
            // Negative sines are cut to 0, so a light stays dark for half of its cycle.
            _lights[i].Color = Color.FromRgb(0xFFF0A0).WithAlpha(MathF.Max(0, MathF.Sin(phase * 1.6f)));
        }
    }
}
