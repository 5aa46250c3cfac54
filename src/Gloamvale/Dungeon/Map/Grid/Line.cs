using System.Numerics;

namespace InGame;

/// <summary>The way of something that flies through the dungeon.</summary>
public readonly record struct Line(Vector3 Start, Vector3 End);
