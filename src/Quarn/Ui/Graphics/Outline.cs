namespace Quarn;

/// <summary>A line around an element's picture, or around every character of a text.</summary>
/// <param name="Color">Its colour.</param>
/// <param name="Width">In units.</param>
/// <param name="Gradient">Multiplies the colour, over the whole element.</param>
public readonly record struct Outline(Color Color, float Width, Gradient? Gradient = null);
