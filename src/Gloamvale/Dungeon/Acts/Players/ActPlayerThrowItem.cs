namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerThrowItem(
    Player player, DungeonItem item, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerThrowItemBase(player, item, findFrontResult, isHitFeedInReplay);
