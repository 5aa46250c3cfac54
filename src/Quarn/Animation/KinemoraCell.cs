namespace Quarn;

/// <summary>One picture: a part of a slot's texture, and the point of it that stands on the part's origin.</summary>
/// <remarks>All numbers are pixels from the upper left corner, of the texture and of the cell.</remarks>
public sealed record KinemoraCell(int Slot, int X, int Y, int Width, int Height, float OriginX, float OriginY);
