namespace Quarn;

/// <summary>How triangles take part in cutting something to a shape.</summary>
/// <param name="Number">Tells the shapes of a frame apart; 0 for triangles that aren't cut.</param>
/// <param name="IsShape">Whether the triangles are the shape itself, which can't be seen, or are cut to it.</param>
public readonly record struct Stencil(byte Number, bool IsShape);
