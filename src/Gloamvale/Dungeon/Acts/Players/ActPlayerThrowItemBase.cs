namespace InGame;

#pragma warning disable CS9113 // The act's run reads it; it is being written.
public abstract class ActPlayerThrowItemBase(
    Player player, DungeonItem item, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerBase(player)
{
    public DungeonItem Item { get; } = item;

    public FindFrontResult FindFrontResult { get; } = findFrontResult;

    /// <summary>Whether a feed took effect on its target, which a replay repeats.</summary>
    public bool IsHitFeed { get; private set; }
}
