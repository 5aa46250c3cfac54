using System.ComponentModel;
using PvCommon.ComponentModel;

namespace InGame;

/// <summary>Answers what lies where on a floor, in constant time. Cells outside the map read as walls.</summary>
public sealed class MapModel : DisposeOnDetachingBindableBase
{
    public static readonly PropertyChangedEventArgs StairsVisibleProperty = new(nameof(StairsVisible));

    private const int NoRoom = -1;

    private readonly int[,] _roomMap;
    private readonly int[,] _roomIncludingOuterEntranceMap;
    private readonly int[,] _passageCountMap;
    private StairsVisibleState _stairsVisible = StairsVisibleState.IsShowing;

    public MapModel(MapData mapData, int mapChipId, FloorType floorType, int[]? minimapInterruptionData = null)
    {
        MapData = mapData;
        MapChipId = mapChipId;
        FloorType = floorType;

        _roomMap = new int[Rows, Cols];
        _roomMap.Fill(NoRoom);
        _roomIncludingOuterEntranceMap = _roomMap.Copy();

        // Where rooms overlap, such as around a corner or at a shared door, the cell belongs to the later one.
        foreach (var room in Rooms)
        {
            Mark(_roomMap, room.Range(false), room.Id);
            Mark(_roomIncludingOuterEntranceMap, room.Range(true), room.Id);
        }

        _passageCountMap = new int[Rows, Cols];
        for (var row = 0; row < Rows; row++)
        {
            for (var col = 0; col < Cols; col++)
            {
                if (IsPassageCell(row, col))
                {
                    _passageCountMap[row, col] = new Loc(row, col).NeighborsCross().Count(IsPassageCell);
                }
            }
        }

        MappingModel = new MappingModel(this, minimapInterruptionData);
    }

    public enum StairsVisibleState
    {
        IsShowing = 0,
        IsHidden = 1,
        IsCrystalHidden = 2,
    }

    public MapData MapData { get; }

    /// <summary>What the player has seen of the floor.</summary>
    public MappingModel MappingModel { get; }

    public int MapChipId { get; }

    /// <summary>What its water is called among the minimap's pictures.</summary>
    public string WaterKind => (DungeonMapChipType)MapChipId switch
    {
        DungeonMapChipType.Volcano => "lava",
        DungeonMapChipType.SatanCastle => "pinkwater",
        _ => "water",
    };

    public FloorType FloorType { get; }

    public StairsVisibleState StairsVisible
    {
        get => _stairsVisible;
        private set => SetProperty(ref _stairsVisible, value, StairsVisibleProperty);
    }

    public int Rows => MapData.Rows;

    public int Cols => MapData.Cols;

    public Room[] Rooms => MapData.Rooms;

    public Loc StairsLoc => MapData.StairsLoc;

    public bool IsSpotlight { get; } = true;

    public bool OutOfMap(Loc loc) => OutOfMap(loc.Row, loc.Col);

    public bool OutOfMap(int row, int col) => (uint)row >= (uint)Rows || (uint)col >= (uint)Cols;

    public char GetMapChar(Loc loc) => GetMapChar(loc.Row, loc.Col);

    public char GetMapChar(int row, int col) => OutOfMap(row, col) ? MapCell.Wall : MapData.Data[row, col];

    public char GetCell(Loc loc) => GetMapChar(loc);

    public bool IsWallCell(Loc loc) => IsWallCell(loc.Row, loc.Col);

    public bool IsWallCell(int row, int col) => GetMapChar(row, col) == MapCell.Wall;

    public bool IsRoomCell(Loc loc) => IsRoomCell(loc.Row, loc.Col);

    public bool IsRoomCell(int row, int col) => GetMapChar(row, col) == MapCell.Room;

    public bool IsPassageCell(Loc loc) => IsPassageCell(loc.Row, loc.Col);

    public bool IsPassageCell(int row, int col) => GetMapChar(row, col) == MapCell.Passage;

    public bool IsWaterCell(Loc loc) => IsWaterCell(loc.Row, loc.Col);

    public bool IsWaterCell(int row, int col) => GetMapChar(row, col) == MapCell.Water;

    public bool IsNotWallCell(Loc loc) => !IsWallCell(loc);

    public bool IsNotWallCell(int row, int col) => !IsWallCell(row, col);

    public bool IsRoomCellOrPassageCell(Loc loc) => IsRoomCellOrPassageCell(loc.Row, loc.Col);

    public bool IsRoomCellOrPassageCell(int row, int col) => GetMapChar(row, col) is MapCell.Room or MapCell.Passage;

    /// <summary>Whether the cell lies in a room's block, whatever it is.</summary>
    public bool InRoom(Loc loc) => FindRoom(loc) is not null;

    public bool InRoomExcludeWallCell(Loc loc) => InRoom(loc) && IsNotWallCell(loc);

    public Room? FindRoom(Loc loc) => FindRoom(_roomMap, loc);

    /// <summary>Counts the passage cells at a room's doors as part of it.</summary>
    public Room? FindRoomIncludingOuterEntrance(Loc loc) => FindRoom(_roomIncludingOuterEntranceMap, loc);

    public bool IsSameRoom(Loc a, Loc b) => FindRoom(a) is { } room && room == FindRoom(b);

    public bool IsSameRoomIncludingOuterEntrance(Loc a, Loc b) =>
        FindRoomIncludingOuterEntrance(a) is { } room && room == FindRoomIncludingOuterEntrance(b);

    public bool IsInnerEntrance(Loc loc) => FindRoom(loc)?.IsInnerEntrance(loc) == true;

    public bool IsVisited(Loc loc) =>
        FindRoom(loc) is { } room ? MappingModel.IsVisitedRoom(room.Id) : MappingModel.IsVisitedPassage(loc);

    /// <summary>How many passage cells touch a passage cell by a side.</summary>
    public int GetNumberOfPassages(Loc loc) => OutOfMap(loc) ? 0 : _passageCountMap[loc.Row, loc.Col];

    public void SetStairsVisible(StairsVisibleState state) => StairsVisible = state;

    private static void Mark(int[,] map, IEnumerable<Loc> cells, int id)
    {
        foreach (var loc in cells)
        {
            map[loc.Row, loc.Col] = id;
        }
    }

    private Room? FindRoom(int[,] map, Loc loc) =>
        !OutOfMap(loc) && map[loc.Row, loc.Col] is var id and not NoRoom ? Rooms[id] : null;
}
