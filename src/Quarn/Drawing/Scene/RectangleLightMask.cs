/*
 * Turns a rectangle given in shares of width and height into an opening measured in heights.
 */
namespace Quarn;

/// <summary>Leaves a rectangle clear.</summary>
public sealed class RectangleLightMask : LightMask
{
    public Rect Area { get; set; }

    public float CornerRadius { get; set; }

    /// <summary>
    /// With an AspectRatio of 2, an X of 0.25 becomes 0.5; the radius is already in heights.
    /// </summary>
    protected override (Rect Area, float Radius) Opening =>
        (Area with { X = Area.X * AspectRatio, Width = Area.Width * AspectRatio }, CornerRadius);
}
