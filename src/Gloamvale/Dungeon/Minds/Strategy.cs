using PvCommon.Graphs;
using PvCommon.Randoms;

namespace InGame;

/// <summary>
/// Decides what the monsters do. All decide in turn, the nearest first, against a map of where everybody will stand;
/// one that finds its way barred is asked again after the others.
/// </summary>
public sealed partial class Strategy(AStarPathFinder pathFinder)
{
    private readonly CharacterMap _cmap = new();
    private readonly List<Act> _acts = [];
    private bool[] _actDecided = new bool[128];

    // What the monsters decide upon; set for each pass.
    private IReadOnlyList<Enemy> _enemies = [];
    private IReadOnlyList<FieldItemContentModel> _fieldItems = [];
    private Player _player = null!;
    private Loc _playerNextLoc;
    private bool _isPlayerStealth;
    private Floor _floor = null!;
    private RandomBase _random = null!;

    /// <summary>
    /// One act for every monster that can still act, decided against the cell that the player will stand on. Sorts the
    /// monsters by their distance to it. The next call reuses the list.
    /// </summary>
    public IReadOnlyList<Act> Decide(
        List<Enemy> enemies,
        IReadOnlyList<FieldItemContentModel> fieldItems,
        Player player,
        Loc playerNextLoc,
        Floor floor,
        RandomBase random)
    {
        (_enemies, _fieldItems, _player, _playerNextLoc, _floor, _random) =
            (enemies, fieldItems, player, playerNextLoc, floor, random);
        _isPlayerStealth = player.IsStatus(StatusType.Stealth);
        _acts.Clear();
        if (_actDecided.Length < enemies.Count)
        {
            _actDecided = new bool[enemies.Count * 2];
        }

        Sort(enemies, playerNextLoc);
        _cmap.Reset();
        _cmap.Occupy(playerNextLoc, player);
        for (var i = 0; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            _actDecided[i] = enemy.ActCount < 1 || enemy.Hp < 1 || enemy.CannotAct();
            _cmap.Occupy(enemy.Loc, enemy);
        }

        while (Sweep())
        {
        }

        return _acts;
    }

    /// <summary>
    /// The nearest first, of these the southernmost. Others keep their order, since draws follow from it. The list is
    /// nearly sorted from the last time, which suits this way of sorting.
    /// </summary>
    private static void Sort(List<Enemy> enemies, Loc playerNextLoc)
    {
        for (var i = 1; i < enemies.Count; i++)
        {
            var enemy = enemies[i];
            var key = GetKey(enemy);
            var place = i;
            for (; place > 0 && GetKey(enemies[place - 1]).CompareTo(key) > 0; place--)
            {
                enemies[place] = enemies[place - 1];
            }

            enemies[place] = enemy;
        }

        (int Distance, int Northness) GetKey(Enemy enemy) => (enemy.Loc.SquareDistance(playerNextLoc), -enemy.Row);
    }

    /// <summary>Asks everybody who is undecided; false when nobody could.</summary>
    private bool Sweep()
    {
        var hasProgress = false;
        for (var i = 0; i < _enemies.Count; i++)
        {
            if (_actDecided[i] || !Logic_Decide(_enemies[i], _enemies[i].Loc))
            {
                continue;
            }

            _actDecided[i] = hasProgress = true;
            if (_enemies[i].ActCount > 1)
            {
                DecideSecondAct(_enemies[i]);
            }
        }

        return hasProgress;
    }

    /// <summary>A fast monster decides at once what it does after its first act.</summary>
    private void DecideSecondAct(Enemy enemy)
    {
        var first = _acts[^1];
        if (!Logic_Decide(enemy, (first as ActEnemyMove)?.NextLoc ?? enemy.Loc) || _acts[^1] is not ActEnemyMove second)
        {
            return;
        }

        switch (first)
        {
            case ActEnemyMove move:
                _acts.RemoveRange(_acts.Count - 2, 2);
                _acts.Add(new ActEnemyDoubleMove(enemy, move.NextLoc, second.NextLoc, _playerNextLoc, Config.WalkingDuration));
                break;
            case not ActEnemySkillAttack:
                // A step after another act counts for both.
                _acts.RemoveAt(_acts.Count - 2);
                enemy.ConsumeActCount(1);
                break;
        }
    }

    private bool Stay(Enemy enemy, Dir? dir = null)
    {
        _acts.Add(new ActEnemyStay(enemy, dir));
        return true;
    }
}
