using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Tests.Dungeon.Turns;

/// <summary>A floor from a drawing: # is rock, . a room, + a passage, @ the player, and digits are monsters with that name.</summary>
internal sealed class DrawnFloor
{
    private static readonly GameSettingMasterDungeon Setting = new()
    {
        Id = (int)GameSettingMasterType.Dungeon,
        EnemyAttackHitProbability = 100,
        EnemyArrowHitProbability = 100,
        PlayerHpNaturalHealing = 100,
        PlayerSatietyDecTurns = 10,
    };

    public DrawnFloor(string[] drawing, EnemyMaster kind, Loc? playerLoc = null)
    {
        // Every floor has a room, even if the drawing shows none.
        drawing = [.. drawing, "#.".PadRight(drawing[0].Length, '#'), new string('#', drawing[0].Length)];
        var cells = new char[drawing.Length, drawing[0].Length];
        var figures = new SortedDictionary<char, Loc>();
        for (var row = 0; row < drawing.Length; row++)
        {
            for (var col = 0; col < drawing[row].Length; col++)
            {
                cells[row, col] = drawing[row][col];
                if (cells[row, col] is '@' or (>= '0' and <= '9'))
                {
                    figures.Add(cells[row, col], new Loc(row, col));
                }
            }
        }

        foreach (var loc in figures.Values)
        {
            cells[loc.Row, loc.Col] = loc.Neighbors().Any(next => cells[next.Row, next.Col] == '.') ? '.' : '+';
        }

        Floor = new Floor(new MapModel(MapBuilder.BuildFixed(cells, Loc.Zero, new XorshiftRandom(1u)), 0, FloorType.Normal));
        var masters = new CacheMasterRepository(
            new GameSettingMaster[] { Setting }, new[] { new PlayerExpMaster { Level = 1, AttackBaseValue = 5 } });
        Player = PlayerFactory.Create(
            1, new CharacterMaster { InitialHp = 30 }, playerLoc ?? figures['@'], new MasterGetter(masters), 1, false, null);
        figures.Remove('@');
        (kind.ImageId, kind.Hp) = (1, 10);
        Enemies = [.. figures.Select(figure => CreateEnemy(kind, $"{figure.Key}", figure.Value))];
    }

    public Floor Floor { get; }

    public Player Player { get; }

    public List<Enemy> Enemies { get; }

    private static Enemy CreateEnemy(EnemyMaster kind, string name, Loc loc)
    {
        var master = new EnemyMaster();
        foreach (var property in typeof(EnemyMaster).GetProperties().Where(property => property.CanWrite))
        {
            property.SetValue(master, property.GetValue(kind));
        }

        master.Name = name;
        return EnemyFactory.Create(master, loc, Setting);
    }
}
