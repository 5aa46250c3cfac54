namespace Pelvane.Gloamvale;

/// <summary>How far the player has come in a dungeon.</summary>
/// <param name="DungeonName">The dungeon.</param>
/// <param name="IsTimeAttack">Whether its score is a time.</param>
/// <param name="Score">The best score; null for an achievement.</param>
/// <param name="IsReached">Whether there is a score, or the achievement is complete.</param>
public sealed record StandingContentModel(string DungeonName, bool IsTimeAttack, string? Score, bool IsReached);
