using PvCommon.Randoms;

namespace InGame;

/// <summary>Makes a floor plan of a grid: finds the rooms and their doors, lets in water, and picks the way down.</summary>
public static class MapBuilder
{
    private const int MaxStairsTries = 100;

    private static readonly Loc[] CrossSteps = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];

    public static MapData Build(char[,] mapDataWithoutWater, Loc? stairsLoc, int waterRate, RandomBase random)
    {
        var map = mapDataWithoutWater.Copy();
        ValidateMapData(map);
        var rooms = CollectRooms(map);
        new WaterMaker(map, rooms, stairsLoc, random).MakeWater(waterRate);
        return Finish(map, rooms, stairsLoc, random);
    }

    /// <summary>The water of a fixed floor is part of its plan, and part of the rooms it lies in.</summary>
    public static MapData BuildFixed(char[,] mapDataWithWater, Loc? stairsLoc, RandomBase random)
    {
        var map = mapDataWithWater.Copy();
        Replace(map, cell => cell == MapCell.Water ? MapCell.Room : cell);
        ValidateMapData(map);
        var rooms = CollectRooms(map);
        for (var row = 0; row < map.GetLength(0); row++)
        {
            for (var col = 0; col < map.GetLength(1); col++)
            {
                if (mapDataWithWater[row, col] == MapCell.Water)
                {
                    map[row, col] = MapCell.Water;
                }
            }
        }

        return Finish(map, rooms, stairsLoc, random);
    }

    public static MapData BuildFixedFromDebugFloor(char[,] mapDataWithWater, Loc? stairsLoc, RandomBase random) =>
        Build(mapDataWithWater, stairsLoc, 0, random);

    private static MapData Finish(char[,] map, Room[] rooms, Loc? stairsLoc, RandomBase random)
    {
        var wateredRooms = Array.ConvertAll(rooms, room => new Room(
            room.Id,
            room.Row,
            room.Col,
            map.PartialCopy(room.Row, room.Col, room.Height, room.Width),
            room.InnerEntrances,
            room.OuterEntrances));
        return new MapData(map, wateredRooms, stairsLoc ?? PlaceStairs(wateredRooms, random));
    }

    private static void ValidateMapData(char[,] map) =>
        Replace(map, cell => cell is MapCell.Room or MapCell.Passage or MapCell.Water ? cell : MapCell.Wall);

    private static void Replace(char[,] map, Func<char, char> replace)
    {
        for (var row = 0; row < map.GetLength(0); row++)
        {
            for (var col = 0; col < map.GetLength(1); col++)
            {
                map[row, col] = replace(map[row, col]);
            }
        }
    }

    private static Room[] CollectRooms(char[,] map)
    {
        var rooms = new List<Room>();
        var isVisited = new bool[map.GetLength(0), map.GetLength(1)];
        for (var row = 0; row < map.GetLength(0); row++)
        {
            for (var col = 0; col < map.GetLength(1); col++)
            {
                if (map[row, col] == MapCell.Room && !isVisited[row, col])
                {
                    rooms.Add(CollectRoom(rooms.Count, new Loc(row, col), map, isVisited));
                }
            }
        }

        return [.. rooms];
    }

    private static Room CollectRoom(int id, Loc start, char[,] map, bool[,] isVisited)
    {
        var (top, left, bottom, right) = (start.Row, start.Col, start.Row, start.Col);
        var innerEntrances = new List<Loc>();
        var outerEntrances = new List<Loc>();
        var queue = new Queue<Loc>([start]);
        while (queue.TryDequeue(out var loc))
        {
            if (isVisited[loc.Row, loc.Col])
            {
                continue;
            }

            isVisited[loc.Row, loc.Col] = true;
            (top, bottom) = (Math.Min(top, loc.Row), Math.Max(bottom, loc.Row));
            (left, right) = (Math.Min(left, loc.Col), Math.Max(right, loc.Col));
            foreach (var step in CrossSteps)
            {
                var next = loc + step;
                switch (GetCell(map, next))
                {
                    case MapCell.Passage:
                        outerEntrances.Add(next);
                        innerEntrances.Add(loc);
                        break;
                    case MapCell.Room when !isVisited[next.Row, next.Col]:
                        queue.Enqueue(next);
                        break;
                }
            }
        }

        var cells = map.PartialCopy(top, left, bottom - top + 1, right - left + 1);
        return new Room(id, top, left, cells, [.. innerEntrances], [.. outerEntrances]);
    }

    internal static char GetCell(char[,] map, Loc loc) =>
        (uint)loc.Row < (uint)map.GetLength(0) && (uint)loc.Col < (uint)map.GetLength(1) ? map[loc.Row, loc.Col] : MapCell.Wall;

    private static Loc PlaceStairs(Room[] rooms, RandomBase random)
    {
        for (var i = 0; i < MaxStairsTries; i++)
        {
            var room = rooms.Choose(random);
            if (room.RoomCellLocs.Count == 0)
            {
                continue; // a pond
            }

            var loc = room.RandomRoomCellLoc(random);
            if (!room.IsInnerEntrance(loc))
            {
                return loc;
            }
        }

        // On a floor of doors only, luck can fail; the player must still get down.
        Log.Warning("階段を配置できませんでした(空きスペースが見つかりません)");
        var cells = rooms.SelectMany(room => room.RoomCellLocs.Select(loc => (Room: room, Loc: loc))).ToArray();
        return cells.FirstOrDefault(cell => !cell.Room.IsInnerEntrance(cell.Loc), cells[0]).Loc;
    }
}
