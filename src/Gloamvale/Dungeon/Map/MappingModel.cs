using PvCommon;

namespace InGame;

/// <summary>
/// What the player has seen of a floor: a bit for each passage cell in row order, then one word for the rooms. A suspended
/// run stores these words.
/// </summary>
public sealed class MappingModel
{
    private const int BitsPerWord = 32;
    private const int NoPassage = -1;

    private readonly MapModel _map;
    private readonly int[,] _passageIndexTable;
    private readonly int[] _bits;
    private readonly int _maxRoomId;
    private readonly LastingSubject<Loc> _visited = new();
    private readonly LastingSubject<int> _roomVisited = new();
    private readonly LastingSubject<Null?> _cleared = new();

    internal MappingModel(MapModel map, int[]? interruptionData)
    {
        _map = map;
        _maxRoomId = map.Rooms[^1].Id;
        _passageIndexTable = new int[map.Rows, map.Cols];
        var passages = 0;
        for (var row = 0; row < map.Rows; row++)
        {
            for (var col = 0; col < map.Cols; col++)
            {
                _passageIndexTable[row, col] = map.IsPassageCell(row, col) ? passages++ : NoPassage;
            }
        }

        _bits = new int[(passages + BitsPerWord - 1) / BitsPerWord + 1];
        if (interruptionData is not null)
        {
            // A floor of other tables may have more or fewer cells. Whoever stands in a wall then gives it away.
            Array.Copy(interruptionData, _bits, Math.Min(interruptionData.Length, _bits.Length));
        }
    }

    public IObservable<Loc> Visited => _visited;

    public IObservable<int> RoomVisited => _roomVisited;

    public IObservable<Null?> Cleared => _cleared;

    /// <summary>Marks a cell and those around it. A blind player sees nothing.</summary>
    public void VisitPassage(Loc loc, bool isBlindness)
    {
        if (isBlindness)
        {
            return;
        }

        for (var row = loc.Row - 1; row <= loc.Row + 1; row++)
        {
            for (var col = loc.Col - 1; col <= loc.Col + 1; col++)
            {
                Visit(new Loc(row, col));
            }
        }
    }

    public void VisitRoom(Room room, bool isBlindness)
    {
        if (isBlindness || !Mark(_bits.Length - 1, room.Id))
        {
            return;
        }

        _roomVisited.OnNext(room.Id);
        foreach (var entrance in room.OuterEntrances)
        {
            Visit(entrance);
        }
    }

    public void VisitAll()
    {
        Array.Fill(_bits, ~0);
        NotifyPassageVisits();
        NotifyRoomVisits();
    }

    public void Clear()
    {
        Array.Clear(_bits);
        _cleared.OnNext(null);
    }

    public bool IsVisitedRoom(int roomId) => IsMarked(_bits.Length - 1, roomId);

    public bool IsVisitedPassage(Loc loc) =>
        GetPassageIndex(loc) is var index and not NoPassage && IsMarked(index / BitsPerWord, index);

    public int[] ToInterruptionData() => _bits.Copy();

    /// <summary>Publishes passage cells in row order; the filter tells by their number.</summary>
    public void NotifyPassageVisits(Func<int, bool>? filter = null)
    {
        for (var row = 0; row < _map.Rows; row++)
        {
            for (var col = 0; col < _map.Cols; col++)
            {
                if (_passageIndexTable[row, col] is var index and not NoPassage && filter?.Invoke(index) != false)
                {
                    _visited.OnNext(new Loc(row, col));
                }
            }
        }
    }

    /// <summary>Publishes rooms by their ids.</summary>
    public void NotifyRoomVisits(Func<int, bool>? filter = null)
    {
        for (var id = 0; id <= _maxRoomId; id++)
        {
            if (filter?.Invoke(id) != false)
            {
                _roomVisited.OnNext(id);
            }
        }
    }

    private void Visit(Loc loc)
    {
        var index = GetPassageIndex(loc);
        if (index == NoPassage ? _map.InRoom(loc) : Mark(index / BitsPerWord, index))
        {
            _visited.OnNext(loc);
        }
    }

    private int GetPassageIndex(Loc loc) => _map.OutOfMap(loc) ? NoPassage : _passageIndexTable[loc.Row, loc.Col];

    private bool IsMarked(int word, int bit) => (_bits[word] & (1 << bit)) != 0;

    private bool Mark(int word, int bit)
    {
        if (IsMarked(word, bit))
        {
            return false;
        }

        _bits[word] |= 1 << bit;
        return true;
    }
}
