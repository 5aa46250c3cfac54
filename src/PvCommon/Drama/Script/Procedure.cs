namespace Pelvane.Drama;

/// <summary>A part of a scene to which others can jump by its name.</summary>
public sealed record Procedure(string? Name, int Width, int Height, Instruction Instruction);
