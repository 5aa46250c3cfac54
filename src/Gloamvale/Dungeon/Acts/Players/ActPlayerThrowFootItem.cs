namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerThrowFootItem(
    Player player, FieldItemContentModel fieldItem, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerThrowItemBase(player, null!, findFrontResult, isHitFeedInReplay);
