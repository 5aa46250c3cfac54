using System.Numerics;

namespace Quarn;

/// <summary>A part of a texture with what is needed to place it.</summary>
/// <param name="Name">Its name within its sheet.</param>
/// <param name="Texture">The sheet.</param>
/// <param name="Area">In pixels of the sheet, from its top left corner; here y grows downwards.</param>
/// <param name="Pivot">The point that stands at the object's position, from (0, 0) lower left to (1, 1).</param>
/// <param name="Border">Widths of the frame that keeps its size when the sprite is stretched.</param>
/// <param name="PixelsPerUnit">How many pixels make one unit of the world.</param>
public sealed record Sprite(
    string Name,
    Texture Texture,
    Rect Area,
    Vector2 Pivot,
    Edges Border = default,
    float PixelsPerUnit = 100)
{
    /// <summary>The same part as shares of the texture.</summary>
    public Rect Uv => new(Area.X / Texture.Width, Area.Y / Texture.Height, Area.Width / Texture.Width, Area.Height / Texture.Height);

    /// <summary>What it covers around its object, in units of the world.</summary>
    public Rect WorldArea => new(
        -Pivot.X * Area.Width / PixelsPerUnit,
        -Pivot.Y * Area.Height / PixelsPerUnit,
        Area.Width / PixelsPerUnit,
        Area.Height / PixelsPerUnit);
}
