namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerShootThrough(
    Player player, CharacterBase[] targets, DungeonItem arrowItem, ShootArrowCauseType shootArrowCauseType, int originalArrowItemId)
    : ActPlayerBase(player);
