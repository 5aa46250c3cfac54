/*
 * Builds a floor in one of three ways: drawn in code if there is no setting, from the table of
 * fixed floors, or at random. Both ways with a setting first make the map, then find the player's
 * cell, draw the counts and let a FloorPlacer fill the free cells. Maps use generators of their
 * own, seeded from the run, while everything placed draws from the shared Random, so moving,
 * adding or dropping a draw changes all that follow. Restore remakes just the map and hands it the
 * saved minimap data.
 */
using MapGenerator;
using PvCommon.Randoms;

namespace InGame.FloorBuilder;

/// <summary>Makes a floor of a run, with all that stands and lies there.</summary>
/// <remarks>
/// The plan depends on the run's seed and the floor's number alone. The rest draws from the run's generator, in an order that
/// replays rely on.
/// </remarks>
public sealed class FloorBuilder
{
    /// <summary>
    /// Bounds the random search for a cell; after that RandomPlayerPlaceLoc scans the rooms in
    /// order.
    /// </summary>
    private const int MaxPlayerPlaceTries = 200;
    private const int MarginRow = 5;
    private const int MarginCol = 4;

    private readonly Dungeon _dungeon;
    private readonly PopupEnemyManager _popupEnemyManager;
    private readonly MasterGetter _masterGetter;

    // Floors below the first are drawn in the code.
    private readonly FloorSetting? _setting;

    public FloorBuilder(Dungeon dungeon, PopupEnemyManager popupEnemyManager, MasterGetter masterGetter)
    {
        _dungeon = dungeon;
        _popupEnemyManager = popupEnemyManager;
        _masterGetter = masterGetter;
        // A null setting is what later sends Build to DebugFloorCreator.
        _setting = dungeon.FloorNumber < 1 ? null : new FloorSetting(masterGetter.GetFloorSettingMasterOrDefault(dungeon.FloorId));
    }

    private RandomBase Random => _dungeon.Random;

    private FloorSetting Setting => _setting
        ?? throw new InvalidOperationException($"Floor {_dungeon.FloorNumber} has no setting, so it can't be suspended.");

    private FixedFloorMaster FixedFloorMaster => Setting.FixedFloorMaster
        ?? throw new InvalidOperationException($"The table of fixed floors lacks the one of floor {_dungeon.FloorId}.");

    /// <summary>Lays out a floor. The number of rooms is the first draw.</summary>
    public static MapData CreateRandomMap(FloorSetting setting, int seed)
    {
        // Used for the room count and the layout. MapBuilder gets a second generator from the same
        // seed, so its draws don't depend on how many the layout took.
        var random = new SubtractiveRandom(seed);
        var layout = RandomMapGenerator.GenerateRandomMap(
            new RandomMapParams(
                new MapGenerator.Size(setting.FloorColSize, setting.FloorRowSize), setting.RandomFloorRoomCount(random), setting.DiggingRate),
            random);
        // Trimming first gives the map the same margin however much space the layout left around
        // itself.
        var map = Utils.WithMargin(Utils.TrimMargin(layout).Map, MarginRow, MarginCol);
        return MapBuilder.Build(map, null, setting.WaterRate, new XorshiftRandom((uint)seed));
    }

    public FloorBuildResult Build(MainSystem sys) =>
        _setting is null ? DebugFloorCreator.CreateFloor(_dungeon.FloorNumber, sys.Player, null, sys) : Build(sys.Player);

    /// <summary>Rebuilds the plan of a suspended floor without a draw from the run's generator.</summary>
    public Floor Restore(int[] minimapInterruptionData) => new(CreateMapModel(
        Setting.IsFixedFloor ? CreateFixedMap(new FixedFloorReader(FixedFloorMaster)) : CreateRandomMap(), minimapInterruptionData));

    internal FloorBuildResult Build(Player player) => Setting.IsFixedFloor ? BuildFixed(player) : BuildRandom(player);

    private FloorBuildResult BuildRandom(Player player)
    {
        var map = CreateMapModel(CreateRandomMap());
        // The player's cell is drawn before anything else on a random floor; the enemy house and
        // the placer both need it.
        var playerLoc = RandomPlayerPlaceLoc(map);
        var floor = new Floor(map);
        var placer = CreatePlacer(player, playerLoc, map);

        var locs = floor.CollectRoomCellLocs();
        var house = PlaceEnemyHouseIfNeeded(placer, locs, playerLoc, map);
        // The cells of the house's room are taken out, so the ordinary enemies, items and traps go
        // elsewhere.
        locs = house?.OtherLocs ?? locs;

        var counts = DrawCounts();
        locs.Shuffle(Random);
        // One shuffled list serves both for enemies and for items and traps.
        var placed = placer.Place(counts, isEnemyHouse: false, locs, locs);
        return new FloorBuildResult(
            floor,
            playerLoc,
            [.. house?.PlacedEnemies ?? [], .. placed.PlacedEnemies],
            [.. house?.PlacedFieldItems ?? [], .. placed.PlacedFieldItems],
            [.. house?.PlacedFieldTraps ?? [], .. placed.PlacedFieldTraps],
            []);
    }

    private FloorBuildResult BuildFixed(Player player)
    {
        var reader = new FixedFloorReader(FixedFloorMaster);
        var map = CreateMapModel(CreateFixedMap(reader));
        // The search draws from Random just when the drawing names no cell for the player.
        var playerLoc = reader.ReadMapData().PlayerLoc ?? RandomPlayerPlaceLoc(map);
        var floor = new Floor(map);
        // All three counts are drawn even if drawn objects replace them below, so the number of
        // draws here doesn't depend on the drawing.
        var counts = DrawCounts();

        // What is drawn on the floor takes the place of what would come by chance.
        var enemies = reader.ReadEnemyDataArray() is { } enemyData ? CreateFixedEnemies(enemyData, player) : null;
        var itemCreator = new FloorItemCreator(_masterGetter, _dungeon);
        var items = reader.ReadItemDataArray()?.Select(item => itemCreator.CreateOrNull(item.ItemId, item.Loc, Random)).CollectNotNull();
        var trapCreator = new FloorTrapCreator(_masterGetter);
        var traps = reader.ReadTrapDataArray()?.Select(trap => trapCreator.CreateOrNull(trap.TrapId, trap.Loc)).CollectNotNull();
        var tipsCreator = new FloorTipsCreator(_masterGetter);
        var tips = reader.ReadTipsDataArray()?.Select(tip => tipsCreator.CreateOrNull(tip.TipsId, tip.Loc)).CollectNotNull();

        var locs = floor.CollectRoomCellLocs();
        // Items and traps avoid each other's drawn cells but not those of drawn enemies, so a
        // thing may lie where an enemy stands.
        var objectLocs = Utils.ExceptWith(locs, items?.Select(item => item.Loc) ?? [], traps?.Select(trap => trap.Loc) ?? []);
        locs.Shuffle(Random);
        objectLocs.Shuffle(Random);
        // Enemies can cover several cells, so all their Locs are excluded and not just one.
        var placed = CreatePlacer(player, playerLoc, map).Place(
            new PlaceCounts(enemies is null ? counts.Enemies : 0, items is null ? counts.Items : 0, traps is null ? counts.Traps : 0),
            isEnemyHouse: false,
            Utils.ExceptWith(locs, enemies?.SelectMany(enemy => enemy.Locs) ?? []),
            objectLocs);
        return new FloorBuildResult(
            floor,
            playerLoc,
            [.. enemies ?? [], .. placed.PlacedEnemies],
            [.. items ?? [], .. placed.PlacedFieldItems],
            [.. traps ?? [], .. placed.PlacedFieldTraps],
            tips ?? []);
    }

    private MapData CreateRandomMap() =>
        CreateRandomMap(Setting, unchecked(_dungeon.FloorGenerationRandomSeed + _dungeon.FloorNumber));

    private MapData CreateFixedMap(FixedFloorReader reader)
    {
        var map = reader.ReadMapData();
        // The floor's number isn't added here, unlike for random maps, so the fixed floors of a
        // run share one seed.
        return MapBuilder.BuildFixed(map.Map, map.StairsLoc, new XorshiftRandom((uint)_dungeon.FloorGenerationRandomSeed));
    }

    private MapModel CreateMapModel(MapData map, int[]? minimapInterruptionData = null) =>
        new(map, Setting.MapChipId, _dungeon.GetFloorType(), minimapInterruptionData);

    private FloorPlacer CreatePlacer(Player player, Loc playerLoc, MapModel map) => new(
        _dungeon, Setting, _popupEnemyManager, _masterGetter, map, playerLoc, player.IsPutMortigolemInitially);

    /// <summary>
    /// Arguments are evaluated from left to right, so the draws come in the order enemies, items,
    /// traps. Keep it if you rearrange this.
    /// </summary>
    private PlaceCounts DrawCounts() =>
        new(Setting.RandomEnemyCount(Random), Setting.RandomItemCount(Random), Setting.RandomTrapCount(Random));

    /// <summary>The first floor and the last one begin away from the stairs, if they can.</summary>
    private Loc RandomPlayerPlaceLoc(MapModel map)
    {
        var isStairsRoomAvoided = (_dungeon.FloorNumber == 1 || _dungeon.IsBottomFloor) && map.Rooms.Length > 1;
        // Each try draws a room and then a cell; a room without cells costs just the first draw.
        for (var i = 0; i < MaxPlayerPlaceTries; i++)
        {
            var room = map.Rooms.Choose(Random);
            if (room.RoomCellLocs.Count == 0)
            {
                continue; // a pond
            }

            var loc = room.RandomRoomCellLoc(Random);
            if (loc != map.StairsLoc && !(isStairsRoomAvoided && map.IsSameRoom(loc, map.StairsLoc)))
            {
                return loc;
            }
        }

        // Takes the first cell off the stairs without a draw, even if it is in the stairs' room.
        if (map.Rooms.SelectMany(room => room.RoomCellLocs).Where(loc => loc != map.StairsLoc).ToArray() is [var first, ..])
        {
            return first;
        }

        Log.Warning("プレイヤーを配置できません");
        return Loc.Zero;
    }

    private EnemyHouseInfo? PlaceEnemyHouseIfNeeded(FloorPlacer placer, Loc[] locs, Loc playerLoc, MapModel map)
    {
        // A probability below 1 or from 100 on decides without a draw.
        if (!Utils.IsFire(Setting.EnemyHouseProbability, Random))
        {
            return null;
        }

        var enemyCount = Setting.RandomEnemyHouseEnemyCount(Random);
        // Rooms must have a cell for each enemy, and on the first floor the player's room is left
        // out.
        var rooms = Array.FindAll(
            map.Rooms,
            room => room.RoomCellLocs.Count >= enemyCount && !(_dungeon.FloorNumber == 1 && room.IsInside(playerLoc)));
        if (rooms.Length == 0)
        {
            // No room was fit, so size no longer counts, but the player's room is now excluded on
            // each floor. With 20 enemies and other rooms of 12 and 16 cells, the list is 16, 12.
            // The order matters, as it decides which room a draw hits.
            rooms = [.. map.Rooms.Where(room => !room.IsInside(playerLoc)).OrderByDescending(room => room.RoomCellLocs.Count)];
        }

        if (rooms.Length == 0)
        {
            return null;
        }

        // A second draw often spares the player's room.
        var house = rooms.Choose(Random);
        if (house.IsInside(playerLoc))
        {
            // This may hit the player's room again: if 4 rooms are equally likely, the chance
            // falls from 1/4 to 1/16.
            house = rooms.Choose(Random);
        }

        house.IsEnemyHouse = true;
        // The cells outside go back to BuildRandom for the rest of the floor; those inside serve
        // for both enemies and things.
        var (insideLocs, otherLocs) = locs.Partition(house.IsInside);
        insideLocs.Shuffle(Random);
        var counts = new PlaceCounts(enemyCount, Setting.RandomEnemyHouseItemCount(Random), Setting.RandomEnemyHouseTrapCount(Random));
        var placed = placer.Place(counts, isEnemyHouse: true, insideLocs, insideLocs);
        return new EnemyHouseInfo(house, placed.PlacedEnemies, placed.PlacedFieldItems, placed.PlacedFieldTraps, otherLocs);
    }

    private Enemy[] CreateFixedEnemies(FixedFloorReader.FixedEnemyData[] enemyData, Player player)
    {
        var settingMaster = _masterGetter.DungeonSettingMaster;
        // Entries whose enemy is unknown are left out.
        Enemy[] enemies =
        [
            .. from data in enemyData
               let master = _masterGetter.FindEnemyMaster(data.EnemyId)
               where master is not null
               select EnemyFactory.Create(master, data.Loc, settingMaster),
        ];
        if (!player.IsPutMortigolemInitially)
        {
            return enemies;
        }

        // Bosses are set apart so that the mortigolem can't replace one. If there are just bosses,
        // nothing is replaced and nothing is drawn.
        var (bosses, others) = enemies.Partition(enemy => enemy.IsBoss);
        if (others.Length > 0 && _masterGetter.FindEnemyMaster(Enemy.MortigolemId) is { } mortigolem)
        {
            var index = Random.Next(others.Length);
            var replaced = others[index];
            others[index] = EnemyFactory.Create(mortigolem, replaced.Loc, settingMaster);
            // The replaced enemy had already been created, so it is disposed of here; its
            // successor takes over its cell.
            replaced.Dispose();
        }

        return [.. bosses, .. others];
    }
}
