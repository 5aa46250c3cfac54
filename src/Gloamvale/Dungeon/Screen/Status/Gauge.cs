using System.Numerics;

namespace InGame;

/// <summary>A rounded bar that shows how full something is.</summary>
public sealed class Gauge : QuarnBehaviour
{
    private const float LineWidth = 2;

    private readonly Panel _fill = new() { LineWidth = 0, ReceivesPointer = false };

    public Color FillColor
    {
        get => _fill.Color;
        set => _fill.Color = value;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => _fill.RectTransform.AnchorMax.X;
        set
        {
            _fill.RectTransform.AnchorMax = new Vector2(Math.Clamp(value, 0, 1), 1);
            _fill.Object.ActiveSelf = value > 0;
        }
    }

    /// <param name="parent">What it lies on.</param>
    /// <param name="place">Its height also decides how round it is.</param>
    /// <param name="color">The filled part's colour.</param>
    public static Gauge Create(QuarnObject parent, RectTransform place, Color color) =>
        parent.AddChild("Gauge", place, new Gauge { FillColor = color });

    protected override void Awake()
    {
        var height = Object.RectTransform.Height;
        Object.AddComponent(new Panel
        {
            Color = Palette.Raised,
            LineColor = Palette.Outline,
            LineWidth = LineWidth,
            Radius = height / 2,
            ReceivesPointer = false,
        });
        _fill.Radius = height / 2 - LineWidth;
        Object.AddChild("Fill", RectTransform.Fill(new Edges(LineWidth)), _fill);
    }
}
