namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerIdentifyItem(
    Player player, DungeonItem useItem, DungeonItem targetItem, FieldItemContentModel? useFootFieldItem)
    : ActPlayerBase(player);
