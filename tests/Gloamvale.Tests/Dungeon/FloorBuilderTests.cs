/*
 * Builds whole floors from a small set of master rows and checks that they depend on the seed
 * alone, keep to the placement rules and can be restored. Floor numbers 1 and 2 are generated from
 * Usual, and number 3 is the drawn one. Build makes a new dungeon for each call, sets the floor
 * number and runs a FloorBuilder; Describe turns the results into text that can be compared.
 * Restore runs on a dungeon that has already been built.
 */
using InGame;
using InGame.FloorBuilder;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon;

public sealed class FloorBuilderTests
{
    /// <summary>
    /// Can be drawn from the enemy table, but must show up only as a disguised item, never as an
    /// enemy.
    /// </summary>
    private const int MimicId = 3;

    /// <summary>
    /// The shield (200) and the bat (2) are named only here and not in the floor tables, so finding
    /// them on a floor proves that these two lists are used.
    /// </summary>
    private static readonly FloorSettingMaster Usual = new()
    {
        Id = 1,
        FloorColSize = 36,
        FloorRowSize = 36,
        FloorRoomMinCount = 4,
        FloorRoomMaxCount = 6,
        WaterRate = 20,
        PlaceEnemyMinCount = 4,
        PlaceEnemyMaxCount = 8,
        PlaceItemMinCount = 4,
        PlaceItemMaxCount = 8,
        PlaceTrapMinCount = 2,
        PlaceTrapMaxCount = 4,
        MHProbability = 30,
        MHPlaceEnemyMinCount = 6,
        MHPlaceEnemyMaxCount = 9,
        MHPlaceItemMinCount = 3,
        MHPlaceItemMaxCount = 3,
        ItemMasterIds = [200],
        FloorPrearrangedEnemies = [new FloorPrearrangedEnemy { EnemyMasterId = 2, Probability = 50 }],
    };

    /// <summary>
    /// The drawing holds no items, so the two required here have to be placed by chance. Enemy
    /// counts stay 0, which leaves only the drawn enemy.
    /// </summary>
    private static readonly FloorSettingMaster Drawn = new() { Id = 2, FixedFloorId = 1, PlaceItemMinCount = 2, PlaceItemMaxCount = 2 };

    /// <summary>
    /// Besides supplying the player, this sets up the static item factory that the builder's items
    /// depend on.
    /// </summary>
    private readonly Cast _cast = new();
    private readonly MasterRepository _masters = new CacheMasterRepository(
        new GameSettingMaster[] { Cast.Setting },
        new[] { new PlayerExpMaster { Level = 1 } },
        new[]
        {
            new ItemMaster { Id = 100, Name = "Sword", Type = ItemCategoryType.Weapon, StrengthUpgradeUpperLimit = 5 },
            new ItemMaster { Id = 200, Name = "Shield", Type = ItemCategoryType.Shield, StrengthUpgradeUpperLimit = 5 },
            new ItemMaster { Id = 500, Name = "Cure", Type = ItemCategoryType.Potion },
            new ItemMaster { Id = 501, Name = "Poison", Type = ItemCategoryType.Potion },
        },
        new[]
        {
            new EnemyMaster { Id = 1, Name = "Slime", Hp = 5, ImageId = 1 },
            new EnemyMaster { Id = 2, Name = "Bat", Hp = 5, ImageId = 1 },
            new EnemyMaster { Id = MimicId, Name = "Mimic", Hp = 5, ImageId = 1, Skill = new Skill { Id = SkillType.Mimic } },
        },
        new[] { new TrapMaster { Id = 100, Name = "Spikes", ImageName = "spike" } },
        new[] { Usual, Drawn },
        new[]
        {
            new FixedFloorMaster
            {
                // After the walls are cut off, the player is at the left end, the enemy two cells
                // to the right and the stairs three. Enemy number 0 stands for id 1, the slime.
                Id = 1,
                MapData = "12,12,12,12,12,12\n12,120,1,1,98,12\n12,1,1,1,1,12\n12,12,12,12,12,12",
                EnemyData = "-1,-1,-1,-1,-1,-1\n-1,-1,-1,0,-1,-1",
            },
        },
        new[] { new FloorMaster { Id = 10, SettingId = 1 }, new FloorMaster { Id = 11, SettingId = 1 }, new FloorMaster { Id = 12, SettingId = 2 } },
        new[]
        {
            new FloorEnemyMaster { Id = 1, SettingId = 1, EnemyId = 1, Probability = 60 },
            new FloorEnemyMaster { Id = 2, SettingId = 1, EnemyId = MimicId, Probability = 40 },
        },
        new[]
        {
            new FloorItemMaster { Id = 1, SettingId = 1, ItemId = 100, Probability = 1 },
            new FloorItemMaster { Id = 2, SettingId = 1, ItemId = 500, Probability = 1 },
            new FloorItemMaster { Id = 3, SettingId = 1, ItemId = 501, Probability = 1 },
            new FloorItemMaster { Id = 4, SettingId = 2, ItemId = 500, Probability = 1 },
        },
        new[] { new FloorTrapMaster { Id = 1, SettingId = 1, TrapId = 100, Probability = 1 } },
        new[]
        {
            new DungeonMaster
            {
                // Three floors from id 10 on, so floor number 3 is floor 12, which uses the drawn
                // setting.
                Id = 1,
                FloorId = 10,
                FloorCount = 3,
                UnidentifiableItemType = DungeonUnidentifiableItemType.Wand_Potion,
                WeaponAndShieldCurseProbability = 5000,
            },
        });

    [Fact]
    public void OneSeedGivesOneRun()
    {
        // ToArray keeps the first pass. A lazy query would build all floors anew each time it is
        // read below, and the comparison would say less.
        var runs = Enumerable.Range(0, 20).Select(seed => Describe(seed)).ToArray();
        Assert.Equal(runs, Enumerable.Range(0, 20).Select(seed => Describe(seed)));
        // Twenty different texts show that the seed really matters and that the equality above is
        // not trivial.
        Assert.Equal(20, runs.Distinct().Count());
        // Each word stands for one source or rule, such as the curse mark after the sword or the
        // enemy house. They need to occur in some run, not in each.
        Assert.All((string[])["Slime", "Bat", "Sword!", "Shield", "Spikes", "disguised", "house"], word => Assert.Contains(runs, run => run.Contains(word, StringComparison.Ordinal)));
        Assert.DoesNotContain(runs, run => run.Contains("Mimic", StringComparison.Ordinal));
    }

    [Fact]
    public void EverybodyHasAPlaceOfTheirOwn()
    {
        // Placement is random, so the rules are tried on many seeds.
        for (var seed = 0; seed < 200; seed++)
        {
            var (_, first) = Build(seed, floorNumber: 1);
            var floor = first.Floor;
            Assert.False(floor.IsSameRoom(first.PlayerLoc, floor.StairsLoc));
            // Without an enemy house the right side is null, and the check then only asks that the
            // player is in a room.
            Assert.NotEqual(floor.FindRoom(first.PlayerLoc), floor.GetEnemyHouseRoom());
            // At most one enemy may share the room in which the player starts.
            Assert.True(first.Enemies.Count(enemy => floor.IsSameRoom(enemy.Loc, first.PlayerLoc)) <= 1);

            // Characters and things on the ground are compared separately, because an enemy may
            // stand on an item, but two enemies may not share a cell.
            Loc[] standing = [first.PlayerLoc, .. first.Enemies.Select(enemy => enemy.Loc)];
            Loc[] lying = [floor.StairsLoc, .. first.FieldItems.Select(item => item.Loc), .. first.FieldTraps.Select(trap => trap.Loc)];
            Assert.Equal(standing.Length, standing.Distinct().Count());
            Assert.Equal(lying.Length, lying.Distinct().Count());
            Assert.All(standing.Concat(lying), loc => Assert.True(floor.IsRoomCell(loc)));
        }
    }

    /// <summary>
    /// Floor 2 is generated and floor 3 is drawn, so both ways of restoring are covered.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void ASuspendedFloorComesBackWithoutADraw(int floorNumber)
    {
        var (dungeon, built) = Build(seed: 5, floorNumber);
        // Gives the minimap something to store; otherwise the visited check below would have
        // nothing to find.
        built.Floor.Map.MappingModel.VisitRoom(built.Floor.Rooms[0], isBlindness: false);
        // Taken after building and before restoring, so that a single draw during Restore would
        // show as a difference.
        var state = GetState(dungeon);

        var restored = CreateBuilder(dungeon).Restore(built.Floor.GetMinimapInterruptionData());
        Assert.Equal(built.Floor.Map.MapData.ToString(), restored.Map.MapData.ToString());
        Assert.Equal((built.Floor.StairsLoc, true), (restored.StairsLoc, restored.Map.IsVisited(restored.Rooms[0].RoomCellLocs[0])));
        Assert.Equal(state, GetState(dungeon));
    }

    [Fact]
    public void ADrawnFloorLeavesToChanceOnlyWhatItDoesNotShow()
    {
        var (_, floor) = Build(seed: 1, floorNumber: 3);
        // Single also fails if chance had added a second enemy.
        Assert.Equal((floor.PlayerLoc + new Loc(0, 2), "Slime"), (floor.Enemies.Single().Loc, floor.Enemies[0].Name));
        Assert.Equal(floor.PlayerLoc + new Loc(0, 3), floor.Floor.StairsLoc);
        Assert.Equal(2, floor.FieldItems.Length);
    }

    /// <summary>
    /// Copies the state into a new array, so later draws cannot change a snapshot that was already
    /// taken.
    /// </summary>
    private static byte[] GetState(InGame.Dungeon dungeon)
    {
        var state = new byte[dungeon.Random.StateLength];
        dungeon.Random.SaveState(state, 0);
        return state;
    }

    /// <summary>
    /// Each of the three floors comes from a fresh dungeon with the same seed, not from one
    /// continued run. Whatever is drawn has to appear in the text, or a difference in it would go
    /// unnoticed.
    /// </summary>
    private string Describe(int seed) => string.Join('\n', Enumerable.Range(1, 3).Select(floorNumber =>
    {
        var (_, result) = Build(seed, floorNumber);
        return string.Join(
            ' ',
            [
                $"{result.PlayerLoc}{(result.Floor.GetEnemyHouseRoom() is null ? "" : " house")}",
                .. result.Enemies.Select(enemy => enemy.Name + enemy.Loc),
                .. result.FieldItems.Select(item =>
                    item.Item.TrueName + (item.Item.IsCursed ? "!" : "") + (item.Item.IsMimic ? "disguised" : "") + item.Item.Alias + item.Loc),
                .. result.FieldTraps.Select(trap => trap.Name + trap.Loc),
            ]);
    }));

    private (InGame.Dungeon Dungeon, FloorBuildResult Result) Build(int seed, int floorNumber)
    {
        // The sixteen bytes count up from seed + 1, so they differ between seeds too. Seed 199,
        // the highest used, reaches 215 and still fits a byte.
        var dungeon = new InGame.Dungeon(
            _masters.Dungeons.First(), new CharacterMaster(), _masters.Items, new AliasMaster { Aliases = ["Red", "Blue"] }, 1, seed,
            [.. Enumerable.Range(seed + 1, 16).Select(i => (byte)i)], null, null, isStartFromCheckpoint: false);
        // Has to come before CreateBuilder, which collects the enemies by the dungeon's current
        // floor id.
        dungeon.SetFloorNumber(floorNumber);
        return (dungeon, CreateBuilder(dungeon).Build(_cast.CreatePlayer()));
    }

    /// <summary>
    /// Shared by Build and the restore test; each builder gets its own PopupEnemyManager and
    /// MasterGetter, so nothing carries over through them.
    /// </summary>
    private FloorBuilder CreateBuilder(InGame.Dungeon dungeon)
    {
        var getter = new MasterGetter(_masters);
        return new FloorBuilder(dungeon, new PopupEnemyManager(getter.CollectFloorEnemyMasters(dungeon.FloorId), 1), getter);
    }
}
