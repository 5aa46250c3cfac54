/*
 * Turns experience into a level, using two arrays indexed by level that the constructor fills from
 * the master rows. CalcExpInfo reads them through the two getters, which expect a level from 0 to
 * PlayerMaxLevel.
 */
namespace InGame;

/// <summary>What experience makes of a player.</summary>
public sealed class PlayerExpTable
{
    private const int MaxLevel = 255;

    private readonly int[] _playerExpTable;
    private readonly int[] _playerAttackBaseValueTable;

    public PlayerExpTable(IEnumerable<PlayerExpMaster> playerExpMasters)
    {
        var masters = playerExpMasters.ToArray();
        // The highest level in the rows sets the limit, so at least one row is needed: Max throws
        // on an empty list.
        PlayerMaxLevel = Math.Clamp(masters.Max(master => master.Level), 1, MaxLevel);
        // One more than the top level, so that a level is its own index; index 0 stays 0.
        _playerExpTable = new int[PlayerMaxLevel + 1];
        _playerAttackBaseValueTable = new int[PlayerMaxLevel + 1];
        foreach (var master in masters.Where(master => master.Level > 0))
        {
            _playerExpTable[master.Level] = master.Exp;
            _playerAttackBaseValueTable[master.Level] = master.AttackBaseValue;
        }
    }

    public int PlayerMaxLevel { get; }

    /// <summary>The experience with which a level begins.</summary>
    public int GetExpRequipedToLevel(int level) => _playerExpTable[level];

    public int GetAttackBaseValue(int level) => _playerAttackBaseValueTable[level];

    /// <summary>The level, how far the next one is reached from 0 to 1, and the level's strength.</summary>
    public (int Level, float Gauge, int AttackBaseValue) CalcExpInfo(int exp)
    {
        for (var level = 1; level < PlayerMaxLevel; level++)
        {
            var (start, next) = (GetExpRequipedToLevel(level), GetExpRequipedToLevel(level + 1));
            if (exp < next)
            {
                // If level 2 begins at 10 and level 3 at 30, 15 experience gives 5 / 20 = 0.25.
                // Equal starts would divide by zero.
                var gauge = next == start ? 0 : ((float)exp - start) / ((float)next - start);
                return (level, gauge, GetAttackBaseValue(level));
            }
        }

        return (PlayerMaxLevel, 0, GetAttackBaseValue(PlayerMaxLevel));
    }
}
