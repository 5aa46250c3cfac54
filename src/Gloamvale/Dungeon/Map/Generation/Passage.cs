namespace MapGenerator;

/// <summary>A straight piece of a passage, one cell wide.</summary>
public sealed record Passage(Rectangle Bounds);
