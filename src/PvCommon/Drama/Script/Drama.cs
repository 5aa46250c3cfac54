namespace Pelvane.Drama;

/// <summary>A story scene as the player reads it: procedures that run in their order.</summary>
public sealed record Drama(string? Title, IReadOnlyList<Procedure> Procedures);
