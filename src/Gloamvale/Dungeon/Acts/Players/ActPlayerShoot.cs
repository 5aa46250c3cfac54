namespace InGame;

#pragma warning disable CS9113 // The act's run reads these; it is being written.
public sealed class ActPlayerShoot(
    Player player, DungeonItem arrowItem, ShootArrowCauseType shootArrowCauseType, int originalArrowItemId, FindFrontResult shootResult)
    : ActPlayerBase(player);
