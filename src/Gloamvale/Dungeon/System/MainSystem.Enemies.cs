using GeneratedCommon.Tasks;

namespace InGame;

/// <content>Who is on the floor.</content>
public sealed partial class MainSystem
{
    public void AddEnemy(Enemy enemy)
    {
        _enemies.Add(enemy);
        if (enemy.IsBoss)
        {
            BossHpProgressView.CreateAsync(enemy, enemy.View, enemy.HpData).FireAndForget();
        }
    }

    /// <summary>The floor's enemies in the order in which they came: draws and so replays depend on it.</summary>
    public IReadOnlyList<Enemy> GetEnemies() => _enemies;

    public Enemy? FindEnemy(Loc loc)
    {
        // Placing and searching call this very often, so it makes no closure.
        foreach (var enemy in _enemies)
        {
            if (enemy.IsOccupy(loc))
            {
                return enemy;
            }
        }

        return null;
    }

    public bool ExistsEnemy(Loc loc) => FindEnemy(loc) is not null;

    public int CountEnemies(Predicate<Enemy> predicate) => _enemies.Count(enemy => predicate(enemy));

    public Enemy[] ChooseEnemies(Func<Enemy, bool> predicate) => [.. _enemies.Where(predicate)];

    public Enemy[] CollectNeighborEnemies(Loc loc) => ChooseEnemies(enemy => enemy.IsNeighbor(loc));

    public Enemy[] CollectEnemyInRoom(Room room) => ChooseEnemies(enemy => room.IsInside(enemy.Loc));

    public Enemy[] CollectEnemyInRoomIncludingOuterEntrance(Room room) =>
        ChooseEnemies(enemy => room.IsInsideIncludingOutside(enemy.Loc));

    /// <summary>An index of the enemies as they stand now.</summary>
    public LocatableObjectFinder<Enemy> CreateEnemyFinder() => new(_enemies, loc => FindRoom(loc)?.Id);

    /// <summary>The enemies' acts against the cell that the player is about to enter.</summary>
    public IReadOnlyList<Act> DetectEnemyAct(Loc playerNextLoc) =>
        _strategy.Decide(_enemies, _fieldItems, Player, playerNextLoc, _floor, Random);

    public bool CanPlaceCharacter(Loc loc, bool disallowWaterCell) =>
        _floor.CanPlaceCharacter(loc, Player.Loc, _enemies, disallowWaterCell);

    public bool CanPlaceQuadCharacter(CharacterBase quadCharacter, Loc loc) =>
        _floor.CanPlaceQuadCharacter(quadCharacter, loc, Player.Loc, _enemies);

    public int GetPlaceableEnemyRemainCount() => Math.Max(0, DungeonSettingMaster.EnemyFloorMaxCount - _enemies.Count);

    private void RemoveEnemyAll()
    {
        _enemies.ForEach(_floorEnemyDisposables.Add);
        _enemies.Clear();
    }
}
