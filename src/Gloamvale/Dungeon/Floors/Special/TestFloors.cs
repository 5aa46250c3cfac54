/*
 * Describes floors as drawings plus lists of objects with an id, a row and a column. The fixed
 * ones sit in Default and in All, which is keyed by negative floor numbers; CreateCatalogue builds
 * its floor on call, since its contents come from the master tables. Nothing here checks that an
 * object's cell lies inside its drawing, so whoever changes a room must go through the cells of
 * the floors that use it.
 */
namespace InGame;

/// <summary>Floors to try things on, which only the development tools open.</summary>
internal static class TestFloors
{
    /// <summary>
    /// Has no entry in All, because this floor needs the masters that CreateCatalogue takes.
    /// </summary>
    public const int CatalogueFloor = -10;

    /// <summary>
    /// These are enemy ids for the Enemies lists below. Plain numbers there are enemy ids too,
    /// while Items, Traps and Npcs have numbers of their own kind.
    /// </summary>
    private const int CrumbGoblin = 3;
    private const int GeneralHornbeetle = 5;
    private const int PowderUrn = 12;
    private const int Gorm = 20;
    private const int LarderCube = 34;
    private const int KingWobble = 50;
    private const int DowagerWobble = 51;
    private const int GloamLord = 52;
    private const int GloamDragon = 53;

    /// <summary>
    /// Ten rows of twelve. The pillars fill columns 2, 3, 8 and 9 of rows 4 and 5, so players who
    /// start at (5, 5) or (4, 5) stand in the gap between them.
    /// </summary>
    private const string BossRoom =
        """
        **........**
        *..........*
        ............
        ............
        ..**....**..
        ..**....**..
        ............
        ............
        *..........*
        **........**
        """;

    /// <summary>
    /// Thirteen rows of 21 with three cells cut from each corner, which leaves the stairs at (0, 5)
    /// on floor.
    /// </summary>
    private const string Hall =
        """
        **.................**
        *...................*
        .....................
        .....................
        .....................
        .....................
        .....................
        .....................
        .....................
        .....................
        .....................
        *...................*
        **.................**
        """;

    /// <summary>
    /// The passages join the rooms in a ring. In the upper right room the water fills columns 25
    /// and 26 of row 3, so on floor -11 the goblin at column 24 and the item at column 27 are on
    /// opposite sides of it.
    /// </summary>
    private const string FourRooms =
        """
        ..........         ...........
        ..........         ...........
        ..........         ...~~~~~...
        ..........         ......~~...
        ..........+++++++++......~~...
        ..........         ......~~...
        ..........         ...........
        ..........         ...........
            +                    +
            +                    +
            +                    +
            +                 ++++
            +                 +
            +                 +
        ..........         ...........
        ..........         ...........
        ..........         ...........
        ..........         ...........
        ..........+++++++++...........
        ..........         ...........
        ..........         ...........
        ..........         ...........
        """;

    private const string Lake =
        """
        ................................
        ..........................~~~~~.
        .....................~~...~...~.
        .....................~~...~...~.
        ..........................~~~~~.
        ................................
        ...............................~
        ..................~.~~.........~
        .................~.~~~.....~~~~~
        """;

    /// <summary>
    /// Floors -1 and -8 share this array, so a change shows on both. The cells lie below the
    /// pillars of BossRoom.
    /// </summary>
    private static readonly SpecialObject[] BossItems =
    [
        new(300, 7, 5), new(501, 7, 4), new(503, 7, 3), new(503, 7, 6), new(509, 8, 6), new(700, 8, 5), new(703, 8, 4), new(704, 8, 7),
        new(607, 6, 5), new(607, 6, 6), new(607, 6, 7),
    ];

    /// <summary>
    /// Shared by floors -4 and -5, which both use a block of 13 by 21.
    /// </summary>
    private static readonly SpecialObject[] BombItems = [new(503, 4, 7), new(503, 5, 8), new(503, 5, 4)];

    /// <summary>A bit of everything.</summary>
    public static readonly SpecialFloor Default = new(Lake, DungeonMapChipType.SatanCastle, new Loc(5, 0), new Loc(3, 2))
    {
        Items =
        [
            new(507, 0, 2), new(700, 3, 3), new(701, 3, 4), new(702, 3, 5), new(601, 4, 5), new(601, 5, 5), new(601, 6, 5),
            new(100, 1, 12), new(101, 1, 13), new(200, 1, 14), new(201, 1, 15), new(300, 1, 16), new(301, 1, 17), new(400, 1, 18),
            new(401, 1, 19), new(500, 2, 12), new(501, 2, 13), new(600, 2, 14), new(601, 2, 15), new(700, 2, 16), new(701, 2, 17),
            new(800, 2, 18), new(800, 2, 19), new(900, 2, 20), new(900, 1, 20), new(904, 3, 20), new(905, 4, 20), new(514, 1, 21),
        ],
        Traps = [.. Enumerable.Range(0, 12).Select(i => new SpecialObject(100 + i, 0, 12 + i))],

        // Two of each kind stand side by side.
        Enemies =
        [
            .. from kind in Enumerable.Range(1, 14).Concat([21, 22, 23, 24]).Index()
               from twin in Enumerable.Range(0, 2)
               select new SpecialObject(kind.Item, kind.Index / 4 * 2, kind.Index % 4 * 3 + twin),
            new(25, 7, 5),
        ],
        Sleep = StatusType.LightSleep,
    };

    /// <summary>
    /// Static fields are set in the order they are written, so BossItems and BombItems must stay
    /// above this one, or the floors here would get null for their items. The keys have gaps, so a
    /// lookup must allow for a missing number.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, SpecialFloor> All = new Dictionary<int, SpecialFloor>
    {
        [-1] = new(BossRoom, DungeonMapChipType.SatanCastle, new Loc(0, 5), new Loc(5, 5))
        {
            Items = BossItems,
            Enemies = [new(GloamLord, 1, 5), new(2, 3, 4), new(7, 3, 7)],
        },
        [-2] = new(Hall, DungeonMapChipType.SatanCastle, new Loc(0, 5), new Loc(6, 5))
        {
            Items = [new(501, 7, 5), new(501, 7, 4), new(501, 7, 3), new(503, 7, 6), new(700, 8, 5), new(701, 8, 4)],
            Enemies = [new(GloamDragon, 1, 5)],
        },
        [-3] = new(Hall, DungeonMapChipType.Normal, new Loc(0, 5), new Loc(6, 5))
        {
            Npcs = [new(0, 3, 5), new(1, 3, 6), new(2, 3, 7), new(3, 3, 4)],
            Enemies = [new(1, 2, 3), new(2, 4, 3), new(10, 2, 8), new(14, 4, 8), new(8, 6, 3), new(13, 6, 8)],
            Sleep = StatusType.Sleep,
        },
        [-4] = new(Block(13, 21), DungeonMapChipType.Normal, new Loc(0, 5), new Loc(6, 5))
        {
            Items = BombItems,
            Traps = [new(104, 4, 5), new(104, 5, 5)],
            Enemies =
            [
                new(PowderUrn, 4, 6), new(PowderUrn, 5, 7), new(PowderUrn, 3, 5), new(1, 3, 6), new(8, 6, 7), new(2, 9, 4) { IsAwake = true },
            ],
            Sleep = StatusType.Sleep,
        },
        [-5] = new(Block(13, 21), DungeonMapChipType.Normal, new Loc(0, 5), new Loc(6, 14))
        {
            Items = BombItems,
            Traps = [new(105, 6, 17)],
            Enemies = [.. Enumerable.Range(0, 16).Select(i => new SpecialObject(1, i / 10, i % 10)), new(GeneralHornbeetle, 6, 13)],
            Sleep = StatusType.Sleep,
        },
        [-8] = new(BossRoom, DungeonMapChipType.SatanCastle, new Loc(0, 5), new Loc(3, 5))
        {
            Items = BossItems,
            Enemies = [new(DowagerWobble, 1, 5), new(2, 3, 4)],
        },
        [-9] = new(BossRoom, DungeonMapChipType.Ice, new Loc(0, 5), new Loc(4, 5)) { Enemies = [new(Gorm, 1, 5)] },
        [-11] = new(FourRooms, DungeonMapChipType.SatanCastle, new Loc(0, 0), new Loc(3, 3))
        {
            Items = [new(400, 4, 3), new(400, 3, 27)],
            Enemies = [new(LarderCube, 1, 5), new(CrumbGoblin, 3, 24)],
            Sleep = StatusType.Sleep,
        },
        [-12] = new(Block(8, 10), DungeonMapChipType.SatanCastle, new Loc(0, 0), new Loc(6, 4))
        {
            Enemies = [new(KingWobble, 3, 3), new(DowagerWobble, 3, 6)],
            Sleep = StatusType.Sleep,
            AreBossesAwake = true,
        },
    };

    /// <summary>A room of nothing but floor.</summary>
    public static string Block(int rows, int cols) => string.Join('\n', Enumerable.Repeat(new string('.', cols), rows));

    /// <summary>All things, all traps and all ordinary monsters, in rows.</summary>
    public static SpecialFloor CreateCatalogue(MasterRepository masters)
    {
        // Each group becomes one row of items, and 5, 6 and 7 become three equal rows. If the
        // groups are 1 to 5, group 1 lies on row 5 and group 5 on rows 9 to 11. Items start at
        // column 24 of 45, so a row has room for 21.
        var groups = masters.Items
            .Where(item => item.Type is not (ItemCategoryType.Crystal or ItemCategoryType.ExpeditionTicket or ItemCategoryType.Headgear))
            .OrderBy(item => item.Id)
            .GroupBy(item => item.Id / 100)
            .SelectMany(group => Enumerable.Repeat(group, group.Key is 5 or 6 or 7 ? 3 : 1));
        // Only enemies with an entry in the gallery get into the catalogue; the set keeps that
        // test quick for each enemy.
        var kinds = masters.Gallerys.OfType<GalleryMasterEnemy>().Select(entry => entry.EnemyMasterId).ToHashSet();
        // Whole-number division makes the rows, with an empty one between them. Traps stand in
        // threes, four kinds to a row: index 5 gives row 19, columns 4 to 6. Enemies stand in
        // pairs, eight kinds to a row: index 10 gives row 3, columns 6 and 7. Enemies end at
        // column 22 and so stay clear of the items, but a 65th kind would reach row 17, where the
        // traps begin.
        return new SpecialFloor(Block(27, 45), DungeonMapChipType.Normal, new Loc(0, 0), new Loc(17, 18))
        {
            Items =
            [
                .. from row in groups.Index()
                   from item in row.Item.Index()
                   select new SpecialObject(item.Item.Id, 5 + row.Index, 24 + item.Index),
            ],
            Traps =
            [
                .. from trap in masters.Traps.Where(trap => trap.Id < 150).OrderBy(trap => trap.Id).Index()
                   from copy in Enumerable.Range(0, 3)
                   select new SpecialObject(trap.Item.Id, 17 + trap.Index / 4 * 2, trap.Index % 4 * 4 + copy),
            ],
            IsTrapDiscovered = true,
            Enemies =
            [
                .. from enemy in masters.Enemys
                       .Where(enemy => !enemy.IsBoss && !enemy.IsQuad && kinds.Contains(enemy.Id)).OrderBy(enemy => enemy.Id).Index()
                   from twin in Enumerable.Range(0, 2)
                   select new SpecialObject(enemy.Item.Id, 1 + enemy.Index / 8 * 2, enemy.Index % 8 * 3 + twin),
            ],
            Sleep = StatusType.Sleep,
        };
    }
}
