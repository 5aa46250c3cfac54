namespace Quarn;

/// <summary>A line around every character.</summary>
public readonly record struct Outline(Color Color, float Width);
