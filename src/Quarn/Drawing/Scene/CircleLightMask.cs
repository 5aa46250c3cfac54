using System.Numerics;

namespace Quarn;

/// <summary>Leaves a circle clear.</summary>
public sealed class CircleLightMask : LightMask
{
    public Vector2 Center { get; set; } = new(0.5f);

    public float Radius { get; set; }

    /// <summary>
    /// Only X is scaled, so that both axes share one unit: at an aspect ratio of 2, a centre of 0.5
    /// lies at 1.
    /// </summary>
    protected override (Rect Area, float Radius) Opening =>
        (new Rect(Center.X * AspectRatio - Radius, Center.Y - Radius, Radius * 2, Radius * 2), Radius);
}
