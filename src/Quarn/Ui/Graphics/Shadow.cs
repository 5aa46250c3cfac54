using System.Numerics;

namespace Quarn;

/// <summary>A copy of an element in one colour, drawn behind it.</summary>
public readonly record struct Shadow(Color Color, Vector2 Offset);
