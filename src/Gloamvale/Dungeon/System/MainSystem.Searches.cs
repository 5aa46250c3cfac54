namespace InGame;

/// <content>What can be found on the floor.</content>
public sealed partial class MainSystem
{
    public FindFrontResult FindFront(Loc src, Dir front, int range, Func<Loc, CharacterBase?> findFn) =>
        throw new NotImplementedException();

    public FindFrontResult FindFrontEnemy(Loc src, Dir front, int range) =>
        throw new NotImplementedException();

    public FindFrontResult FindFrontCharacter(Loc src, Dir front, int range) =>
        throw new NotImplementedException();

    public Loc FindFrontWall(Loc src, Dir front) =>
        throw new NotImplementedException();

    public Enemy[] CollectFrontEnemyThroughToWall(Loc src, Dir front) =>
        throw new NotImplementedException();

    public Enemy[] CollectFrontEnemyThroughToEdge(Loc src, Dir front) =>
        throw new NotImplementedException();

    public FloorScanResult ScanFloor(Loc[] locs) =>
        throw new NotImplementedException();

    public bool IsWaterCell(Loc loc) =>
        throw new NotImplementedException();

    public bool IsWallCell(Loc loc) =>
        throw new NotImplementedException();

    public bool IsPassageCell(Loc loc) =>
        throw new NotImplementedException();

    public Room? FindRoom(Loc loc) =>
        throw new NotImplementedException();

    public bool IsPlayerStandingOnWater() =>
        throw new NotImplementedException();
}
