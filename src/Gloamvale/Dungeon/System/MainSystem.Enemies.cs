namespace InGame;

/// <content>Who is on the floor.</content>
public sealed partial class MainSystem
{
    public void AddEnemy(Enemy enemy) =>
        throw new NotImplementedException();

    /// <summary>The floor's enemies in the order in which they came: draws and so replays depend on it.</summary>
    public IReadOnlyList<Enemy> GetEnemies() =>
        throw new NotImplementedException();

    public Enemy? FindEnemy(Loc loc) =>
        throw new NotImplementedException();

    public bool ExistsEnemy(Loc loc) =>
        throw new NotImplementedException();

    public int CountEnemies(Predicate<Enemy> predicate) =>
        throw new NotImplementedException();

    public Enemy[] ChooseEnemies(Func<Enemy, bool> predicate) =>
        throw new NotImplementedException();

    public Enemy[] CollectNeighborEnemies(Loc loc) =>
        throw new NotImplementedException();

    public Enemy[] CollectEnemyInRoom(Room room) =>
        throw new NotImplementedException();

    public Enemy[] CollectEnemyInRoomIncludingOuterEntrance(Room room) =>
        throw new NotImplementedException();

    /// <summary>The enemies' acts against the cell that the player is about to enter.</summary>
    public IReadOnlyList<Act> DetectEnemyAct(Loc playerNextLoc) =>
        throw new NotImplementedException();

    public bool CanPlaceCharacter(Loc loc, bool disallowWaterCell) =>
        throw new NotImplementedException();

    public bool CanPlaceQuadCharacter(CharacterBase quadCharacter, Loc loc) =>
        throw new NotImplementedException();

    public int GetPlaceableEnemyRemainCount() =>
        throw new NotImplementedException();
}
