namespace Pelvane.Gloamvale;

/// <summary>How far the player has come in a dungeon.</summary>
/// <remarks>Not a record: the rows of unknown dungeons are alike, and a list can't tell equal rows apart.</remarks>
public sealed class StandingContentModel(string dungeonName, bool isTimeAttack, string? score, bool isReached)
{
    public string DungeonName => dungeonName;

    public bool IsTimeAttack => isTimeAttack;

    /// <summary>The best one, as the player reads it; null in the list of achievements.</summary>
    public string? Score => score;

    /// <summary>Whether there is a score, or the achievement is complete.</summary>
    public bool IsReached => isReached;
}
