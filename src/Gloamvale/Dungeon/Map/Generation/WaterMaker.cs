using PvCommon.Randoms;

namespace InGame;

/// <summary>Floods room cells in clusters, without cutting a room in two or wetting the ways between its doors.</summary>
internal sealed class WaterMaker(char[,] map, Room[] rooms, Loc? stairsLoc, RandomBase random)
{
    private const int CornerWeight = 6;
    private const int EdgeWeight = 3;
    private const int TriesPerCell = 3;

    private readonly List<List<Loc>> _holes = [];
    private readonly bool[,] _marks = new bool[map.GetLength(0), map.GetLength(1)];

    public void MakeWater(int waterRate)
    {
        var rate = Math.Clamp(waterRate, 0, 100);
        if (rate < 1)
        {
            return;
        }

        var candidates = CollectWaterCandidateLocs().InplaceShuffle(random).ToList();
        var target = map.Cast<char>().Count(cell => cell == MapCell.Room) * rate / 100;
        for (var i = 0; i < target && candidates.Count > 0; i++)
        {
            for (var tries = 0; tries < TriesPerCell; tries++)
            {
                var hole = _holes.Count > 0 && random.Next(3) <= 1 ? ChoiceWaterhole() : null;
                if (hole is null && candidates.Count == 0)
                {
                    break;
                }

                if (Flood(hole, hole is null ? candidates.Pop() : ChooseShore(hole)))
                {
                    break;
                }
            }
        }

        foreach (var room in rooms)
        {
            DryWaysBetweenEntrances(room);
        }
    }

    /// <summary>Corners stand in the list most often, inner cells once: water gathers at the walls.</summary>
    private Loc[] CollectWaterCandidateLocs()
    {
        var candidates = new List<Loc>();
        foreach (var room in rooms)
        {
            var (top, left, bottom, right) = (room.Row, room.Col, room.EndRow, room.EndCol);
            for (var i = 0; i < CornerWeight; i++)
            {
                candidates.AddRange([new(top, left), new(top, right), new(bottom, left), new(bottom, right)]);
            }

            for (var i = 0; i < EdgeWeight; i++)
            {
                for (var row = top + 1; row < bottom; row++)
                {
                    candidates.AddRange([new(row, left), new(row, right)]);
                }

                for (var col = left + 1; col < right; col++)
                {
                    candidates.AddRange([new(top, col), new(bottom, col)]);
                }
            }

            for (var row = top + 1; row < bottom; row++)
            {
                for (var col = left + 1; col < right; col++)
                {
                    candidates.Add(new(row, col));
                }
            }
        }

        return [.. candidates.Where(loc => map[loc.Row, loc.Col] == MapCell.Room)];
    }

    /// <summary>Prefers small clusters; none means that a new one starts.</summary>
    private List<Loc>? ChoiceWaterhole()
    {
        for (var i = 0; i < 3; i++)
        {
            var hole = _holes.Choose(random);
            if (hole.Count <= 2 || random.Next(4) >= 3)
            {
                return hole;
            }
        }

        return null;
    }

    private Loc? ChooseShore(List<Loc> hole)
    {
        var shore = Array.FindAll(hole.Choose(random).NeighborsCross(), loc => map[loc.Row, loc.Col] == MapCell.Room);
        return shore.Length == 0 ? null : shore.Choose(random);
    }

    private bool Flood(List<Loc>? hole, Loc? cell)
    {
        if (cell is not { } loc || map[loc.Row, loc.Col] != MapCell.Room || loc == stairsLoc)
        {
            return false;
        }

        var room = Array.Find(rooms, room => room.IsInside(loc)) ?? throw new InvalidOperationException($"loc が部屋に属していません: {loc}");
        if (room.IsInnerEntrance(loc))
        {
            return false;
        }

        map[loc.Row, loc.Col] = MapCell.Water;
        if (IsSplitRoom(room))
        {
            map[loc.Row, loc.Col] = MapCell.Room;
            return false;
        }

        if (hole is null)
        {
            _holes.Add(hole = []);
        }

        hole.Add(loc);
        return true;
    }

    /// <summary>Whether the room's floor no longer hangs together, not even over corners, or is gone.</summary>
    private bool IsSplitRoom(Room room)
    {
        var dryCells = room.Range(false).Where(loc => map[loc.Row, loc.Col] == MapCell.Room).ToArray();
        if (dryCells.Length == 0)
        {
            return true;
        }

        var start = dryCells[0];
        Array.Clear(_marks);
        _marks[start.Row, start.Col] = true;
        var queue = new Queue<Loc>([start]);
        while (queue.TryDequeue(out var loc))
        {
            foreach (var next in loc.Neighbors())
            {
                if (MapBuilder.GetCell(map, next) == MapCell.Room && !_marks[next.Row, next.Col])
                {
                    _marks[next.Row, next.Col] = true;
                    queue.Enqueue(next);
                }
            }
        }

        return Array.Exists(dryCells, loc => !_marks[loc.Row, loc.Col]);
    }

    private void DryWaysBetweenEntrances(Room room)
    {
        if (room.InnerEntrances.Length < 2)
        {
            return;
        }

        var steps = Array.ConvertAll(Dirs.All, dir => dir.Delta());
        var distances = new int[map.GetLength(0), map.GetLength(1)];
        foreach (var entrance in room.InnerEntrances[..^1])
        {
            steps.Shuffle(random);
            distances.Fill(int.MaxValue);
            var queue = new Queue<(Loc Loc, int Distance)>([(entrance, 1)]);
            while (queue.TryDequeue(out var step))
            {
                var (loc, distance) = step;
                if (MapBuilder.GetCell(map, loc) is MapCell.Wall or MapCell.Passage || distance >= distances[loc.Row, loc.Col])
                {
                    continue;
                }

                distances[loc.Row, loc.Col] = distance;
                if (room.IsInnerEntrance(loc))
                {
                    TrackBack(loc, distance, distances, steps);
                }

                foreach (var next in steps)
                {
                    queue.Enqueue((loc + next, distance + 1));
                }
            }
        }
    }

    private void TrackBack(Loc loc, int distance, int[,] distances, Loc[] steps)
    {
        while (--distance >= 1)
        {
            foreach (var step in steps)
            {
                var next = loc + step;
                if (MapBuilder.GetCell(map, next) == MapCell.Wall || distances[next.Row, next.Col] != distance)
                {
                    continue;
                }

                loc = next;
                break;
            }

            if (map[loc.Row, loc.Col] == MapCell.Water)
            {
                map[loc.Row, loc.Col] = MapCell.Room;
            }
        }
    }
}
