namespace Quarn;

/// <summary>One sprite of a sheet, in pixels from the texture's upper left corner.</summary>
/// <param name="Name">Its name within the sheet.</param>
/// <param name="X">Its left edge.</param>
/// <param name="Y">Its upper edge.</param>
/// <param name="Width">Its width.</param>
/// <param name="Height">Its height.</param>
/// <param name="PivotX">The point that stands at the object's position: 0 is the left edge, 1 the right one.</param>
/// <param name="PivotY">0 is the lower edge, 1 the upper one.</param>
/// <param name="Border">Width of the frame that keeps its size when the sprite is stretched.</param>
public sealed record SpriteArea(string Name, int X, int Y, int Width, int Height, float PivotX = 0.5f, float PivotY = 0.5f, int Border = 0);
