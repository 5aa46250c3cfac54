namespace Pelvane.Drama.Generator;

/// <summary>A place on the stage, from its upper left corner.</summary>
public readonly record struct Rectangle(int X, int Y, int Width, int Height);
