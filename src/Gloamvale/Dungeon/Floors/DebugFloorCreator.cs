/*
 * Turns a floor described in code into the same FloorBuildResult that other floors give.
 * CreateFloor picks the description by floor number, makes its items, traps, characters and
 * enemies, and then builds the map. Drawings are written without their surrounding walls, so
 * CreateMap adds a margin and every place taken from a description has to be shifted by OffsetLoc,
 * through MakeLoc or directly.
 */
namespace InGame;

/// <summary>Makes the floors that are drawn in the code: those of stories, and those to try things on.</summary>
public static class DebugFloorCreator
{
    /// <summary>
    /// These numbers lie below 1, where FloorBuilder has no setting and turns to this class.
    /// </summary>
    public const int ExpeditionFloor = -100;
    public const int OpeningFloor = -200;
    public const int EndingFloor = -300;

    private const int MarginRow = 7;
    private const int MarginCol = 5;

    /// <summary>The cell of a drawing's upper left corner.</summary>
    public static Loc OffsetLoc => new(MarginRow, MarginCol);

    /// <param name="floorNumber">Numbers that nobody has drawn give a floor with a bit of everything.</param>
    /// <param name="player">Begins in full health.</param>
    /// <param name="mapChipId">The look of an expedition.</param>
    /// <param name="sys">The run, whose generator draws the values of items.</param>
    public static FloorBuildResult CreateFloor(int floorNumber, Player player, int? mapChipId, MainSystem sys)
    {
        player.UpdateHp(player.MaxHp);
        // The look passed in counts for an expedition alone, with 0 if it is null; the other
        // floors carry their own.
        var special = floorNumber switch
        {
            ExpeditionFloor => StoryFloors.GetExpeditionFloorData((DungeonMapChipType)(mapChipId ?? 0)),
            OpeningFloor => StoryFloors.GetOpeningFloorData(),
            EndingFloor => StoryFloors.GetEndingFloorData(),
            TestFloors.CatalogueFloor => TestFloors.CreateCatalogue(sys.Masters),
            _ => TestFloors.All.GetValueOrDefault(floorNumber, TestFloors.Default),
        };

        // Ids that the masters don't know give null, which OfType drops, so the floor is built
        // without them. Items draw from sys.Random before the map builder gets it; swapping the
        // two would change what both draw.
        FieldItemContentModel[] items = [.. special.Items.Select(item => CreateItem(item, sys)).OfType<FieldItemContentModel>()];
        FieldTrap[] traps = [.. special.Traps.Select(trap => CreateTrap(trap, special.IsTrapDiscovered, sys.Masters)).OfType<FieldTrap>()];
        Enemy[] enemies =
        [
            .. special.Npcs.Select(npc => CreateNpc(npc, sys.Masters)),
            .. special.Enemies.Select(enemy => CreateEnemy(enemy, special, sys.Masters)).OfType<Enemy>(),
        ];

        // The drawing gains its margin in CreateMap, so the stairs need the same shift as
        // everything else.
        var map = MapBuilder.BuildFixedFromDebugFloor(CreateMap(special.Map), special.StairsLoc + OffsetLoc, sys.Random);
        var floor = new Floor(new MapModel(map, (int)special.MapChipId, FloorType.Bottom));
        return new FloorBuildResult(floor, special.PlayerLoc + OffsetLoc, enemies, items, traps, []);
    }

    /// <summary>The cell of a place in a drawing.</summary>
    public static Loc MakeLoc(int row, int col) => new Loc(row, col) + OffsetLoc;

    /// <summary>Puts the drawing into walls that are wide enough for the view.</summary>
    internal static char[,] CreateMap(string text)
    {
        var lines = text.SplitLines();
        // Lines may differ in length: with lines of 5 and 3 characters the map is 5 wide, and the
        // last two cells of the second line stay wall.
        var map = Utils.CreateArray2D(lines.Length, lines.Max(line => line.Length), MapCell.Wall);
        for (var row = 0; row < lines.Length; row++)
        {
            for (var col = 0; col < lines[row].Length; col++)
            {
                map[row, col] = lines[row][col];
            }
        }

        return Utils.WithMargin(map, MarginRow, MarginCol);
    }

    private static FieldItemContentModel? CreateItem(SpecialObject special, MainSystem sys) => sys.Masters.GetItem(special.Id) is { } master
        ? FieldItemFactory.Create(DungeonItemFactory.Create(master, null, sys.Random, ItemIdentificationType.All), MakeLoc(special.Row, special.Col))
        : null;

    private static FieldTrap? CreateTrap(SpecialObject special, bool isDiscovered, MasterRepository masters)
    {
        var trap = masters.GetTrap(special.Id) is { } master ? FieldTrapFactory.Create(master, MakeLoc(special.Row, special.Col)) : null;
        if (isDiscovered)
        {
            // An unknown trap is null here and is skipped.
            trap?.OnDiscovered(isPlayerBlind: false);
        }

        return trap;
    }

    private static Enemy? CreateEnemy(SpecialObject special, SpecialFloor floor, MasterRepository masters)
    {
        if (masters.GetEnemy(special.Id) is not { } master)
        {
            return null;
        }

        var enemy = EnemyFactory.Create(master, MakeLoc(special.Row, special.Col), masters.DungeonSettingMaster);
        // Enemies sleep by default. One stays awake if it is marked so itself, or if it is a boss
        // on a floor whose bosses are awake.
        if (!special.IsAwake && !(floor.AreBossesAwake && enemy.IsBoss))
        {
            enemy.ApplyStatus(floor.Sleep);
        }

        return enemy;
    }

    private static Npc CreateNpc(SpecialObject special, MasterRepository masters)
    {
        // Any id without a name of its own gets the last one, while the id itself is passed on
        // unchanged.
        var name = special.Id switch
        {
            1 => "妖精(青)",
            2 => "妖精の女王",
            3 => "魔女",
            _ => "妖精(赤)",
        };
        // The first enemy master serves for each character whatever its id, so that table must not
        // be empty.
        return NpcFactory.Create(special.Id, name, MakeLoc(special.Row, special.Col), masters.Enemys.First(), masters.DungeonSettingMaster);
    }
}
