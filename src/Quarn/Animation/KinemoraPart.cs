namespace Quarn;

/// <summary>A moving node of a sprite, with or without a picture.</summary>
/// <param name="Name">Its name in the scene, below its parent.</param>
/// <param name="Parent">The number of the part it hangs on, or -1.</param>
/// <param name="Instance">The asset name of another sprite that this part carries and plays.</param>
public sealed record KinemoraPart(string Name, int Parent = -1, string? Instance = null);
