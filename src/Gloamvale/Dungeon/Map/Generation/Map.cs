using InGame;

namespace MapGenerator;

/// <summary>
/// One try at a floor: blocks cut by lines, a room in each block, passages over the lines. Every draw happens in a fixed
/// order, because stored seeds rebuild floors.
/// </summary>
public sealed class Map(SubtractiveRandom random)
{
    /// <summary>A block is cut only when it has more cells than this on both sides.</summary>
    private const int MinSpanToDivide = 15;

    /// <summary>How far a cut stays away from the ends of its block.</summary>
    private const int MinPartSpan = 7;

    private readonly List<Room> _rooms = [];
    private readonly List<Border> _borders = [];
    private readonly List<Passage> _passages = [];
    private readonly List<Edge> _edges = [];

    /// <summary>The chance that two neighbouring rooms stay without a passage between them.</summary>
    public float PassageDisappearanceRate { get; set; } = 0.05f;

    public int GetRoomCount() => _rooms.Count;

    public Room AddRoom(Rectangle bounds, params IReadOnlyList<Border> adjacentBorders)
    {
        var room = new Room(bounds, adjacentBorders);
        _rooms.Add(room);
        return room;
    }

    public Border AddBorder(Rectangle bounds)
    {
        var border = new Border(bounds);
        _borders.Add(border);
        return border;
    }

    /// <summary>Cuts the block across its longer side until each part is small enough or holds its one room.</summary>
    public void Divide(Rectangle bounds, IReadOnlyList<Border> borders, int remainingNumberOfDivisions)
    {
        var width = bounds.Right - bounds.Left;
        var height = bounds.Bottom - bounds.Top;
        if (Math.Min(width, height) < MinSpanToDivide)
        {
            GenerateRoom(bounds, borders);
            return;
        }

        // A square block takes its draw even when it is not cut any more.
        var isHorizontal = width == height ? BernoulliDist(0.5)() : width < height;
        if (remainingNumberOfDivisions == 1)
        {
            GenerateRoom(bounds, borders);
            return;
        }

        var (low, high) = isHorizontal ? (bounds.Top, bounds.Bottom) : (bounds.Left, bounds.Right);
        var cut = NormalDist(low + MinPartSpan, high - MinPartSpan);
        var border = AddBorder(isHorizontal
            ? new Rectangle(bounds.Left - 1, bounds.Right + 1, cut, cut)
            : new Rectangle(cut, cut, bounds.Top - 1, bounds.Bottom + 1));

        var half = remainingNumberOfDivisions / 2;
        var isFirstLarger = false;
        if (remainingNumberOfDivisions % 2 == 1)
        {
            isFirstLarger = cut - low == high - cut ? BernoulliDist(0.5)() : cut - low > high - cut;
        }

        var firstHalf = isFirstLarger ? half + 1 : half;

        var (first, second) = isHorizontal
            ? (bounds with { Bottom = cut - 1 }, bounds with { Top = cut + 1 })
            : (bounds with { Right = cut - 1 }, bounds with { Left = cut + 1 });
        Divide(
            first,
            [.. borders.Where(other => isHorizontal ? other.Bounds.Top < cut : other.Bounds.Left < cut), border],
            firstHalf);
        Divide(
            second,
            [.. borders.Where(other => isHorizontal ? other.Bounds.Bottom > cut : other.Bounds.Right > cut), border],
            remainingNumberOfDivisions - firstHalf);
    }

    /// <summary>Joins neighbouring rooms. A pair is met from both of its sides, so it rarely stays without a passage.</summary>
    public void GenerateDegaultPassages()
    {
        var isSkipped = BernoulliDist(Math.Sqrt(PassageDisappearanceRate));
        foreach (var room in _rooms)
        {
            foreach (var (other, border) in GetAdjacentRooms(room))
            {
                if (!isSkipped())
                {
                    GenerateEdge(room, other, border);
                }
            }
        }
    }

    /// <summary>Drops every room that can't be reached from the first one.</summary>
    public void ValidateReachability()
    {
        var reached = new HashSet<Room>();
        Visit(_rooms[0], reached);
        foreach (var edge in _edges.Where(edge => !reached.Contains(edge.PrevNode)).ToArray())
        {
            RemoveEdge(edge);
        }

        _rooms.RemoveAll(room => !reached.Contains(room));
    }

    /// <summary>Adds one more way out of a room, where one fits.</summary>
    public void Dig()
    {
        foreach (var room in Shuffle(_rooms))
        {
            foreach (var border in Shuffle(room.AdjacentBorders))
            {
                if (Dig(room, border))
                {
                    return;
                }
            }
        }
    }

    public void Fill(char[,] grid)
    {
        grid.Fill(MapCell.Wall);
        foreach (var room in _rooms)
        {
            room.Fill(grid);
        }

        foreach (var passage in _passages)
        {
            passage.Fill(grid);
        }
    }

    /// <summary>Prints the layout, for whoever works on it.</summary>
    public void Dump(int rows, int cols)
    {
        var grid = new char[rows, cols];
        Fill(grid);
        for (var row = 0; row < rows; row++)
        {
            for (var col = 0; col < cols; col++)
            {
                Console.Write(grid[row, col] switch { MapCell.Wall => "x ", MapCell.Room => "  ", _ => "_ " });
            }

            Console.WriteLine();
        }

        Console.WriteLine();
    }

    private void GenerateRoom(Rectangle bounds, IReadOnlyList<Border> borders)
    {
        foreach (var border in borders)
        {
            var line = border.Bounds;
            if (bounds.Left == line.Right + 1)
            {
                bounds = bounds with { Left = bounds.Left + Const.MinDistance };
            }

            if (bounds.Right == line.Left - 1)
            {
                bounds = bounds with { Right = bounds.Right - Const.MinDistance };
            }

            if (bounds.Top == line.Bottom + 1)
            {
                bounds = bounds with { Top = bounds.Top + Const.MinDistance };
            }

            // The line's top would seem right, but every stored seed depends on this comparison.
            if (bounds.Bottom == line.Bottom - 1)
            {
                bounds = bounds with { Bottom = bounds.Bottom - Const.MinDistance };
            }
        }

        if (bounds.Width < Const.MinLengthOfSide || bounds.Height < Const.MinLengthOfSide)
        {
            return;
        }

        var width = NormalDist(Const.MinLengthOfSide, bounds.Width);
        var height = NormalDist(Const.MinLengthOfSide, bounds.Height);
        var top = IntDist(bounds.Top, bounds.Bottom - height + 1);
        var left = IntDist(bounds.Left, bounds.Right - width + 1);
        AddRoom(new Rectangle(left, left + width - 1, top, top + height - 1), borders);
    }

    private List<(Room Room, Border Border)> GetAdjacentRooms(Room room)
    {
        var pairs = new List<(Room, Border)>();
        foreach (var border in room.AdjacentBorders)
        {
            foreach (var other in _rooms)
            {
                if (other != room && other.AdjacentBorders.Contains(border))
                {
                    pairs.Add((other, border));
                }
            }
        }

        return pairs;
    }

    private void GenerateEdge(Room src, Room dst, Border border)
    {
        var (s, d, line) = (src.Bounds, dst.Bounds, border.Bounds);
        var isFacing = line.IsHorizontal
            ? d.Right >= s.Left - 1 && d.Left <= s.Right + 1
            : d.Bottom >= s.Top - 1 && d.Top <= s.Bottom + 1;
        if (!isFacing || _edges.Exists(edge => edge.IsEquivalentTo(src, dst)))
        {
            return;
        }

        // Each passage leaves its room beside the corners, near the other room.
        int fromSrc, fromDst;
        if (line.IsHorizontal)
        {
            fromSrc = IntDist(Math.Max(s.Left + 1, d.Left - 2), Math.Min(s.Right - 1, d.Right + 2));
            fromDst = IntDist(Math.Max(s.Left - 2, d.Left + 1), Math.Min(s.Right + 2, d.Right - 1));
        }
        else
        {
            fromSrc = IntDist(Math.Max(s.Top + 1, d.Top - 2), Math.Min(s.Bottom - 1, d.Bottom + 2));
            fromDst = IntDist(Math.Max(s.Top - 2, d.Top + 1), Math.Min(s.Bottom + 2, d.Bottom - 1));
        }

        var srcPassage = new Passage(GetWayToBorder(s, line, fromSrc));
        var dstPassage = new Passage(GetWayToBorder(d, line, fromDst));
        if (!HasSpaceFor(src, srcPassage) || !HasSpaceFor(dst, dstPassage))
        {
            return;
        }

        var (p, q) = (srcPassage.Bounds, dstPassage.Bounds);
        var connecting = new Passage(line.IsHorizontal
            ? line with { Left = Math.Min(p.Left, q.Left), Right = Math.Max(p.Right, q.Right) }
            : line with { Top = Math.Min(p.Top, q.Top), Bottom = Math.Max(p.Bottom, q.Bottom) });
        src.ConnectedPassages.Add(srcPassage);
        dst.ConnectedPassages.Add(dstPassage);
        border.ConnectedPassages.AddRange([srcPassage, dstPassage]);
        _passages.AddRange([srcPassage, dstPassage, connecting]);
        _edges.Add(new Edge(src, dst, srcPassage, dstPassage, connecting, border));
    }

    private bool Dig(Room room, Border border)
    {
        var (bounds, line) = (room.Bounds, border.Bounds);
        var from = line.IsHorizontal
            ? IntDist(bounds.Left + 1, bounds.Right - 1)
            : IntDist(bounds.Top + 1, bounds.Bottom - 1);
        var passage = new Passage(GetWayToBorder(bounds, line, from));
        if (!HasSpaceFor(room, passage) || !_edges.Exists(edge => edge.Border == border))
        {
            return false;
        }

        room.ConnectedPassages.Add(passage);
        border.ConnectedPassages.Add(passage);
        var ends = border.ConnectedPassages.ConvertAll(connected => connected.Bounds);
        _passages.Add(passage);
        _passages.Add(new Passage(line.IsHorizontal
            ? line with { Left = ends.Min(end => end.Left), Right = ends.Max(end => end.Right) }
            : line with { Top = ends.Min(end => end.Top), Bottom = ends.Max(end => end.Bottom) }));
        return true;
    }

    private void Visit(Room room, HashSet<Room> reached)
    {
        reached.Add(room);
        foreach (var edge in _edges)
        {
            if (edge.PrevNode == room && !reached.Contains(edge.NextNode))
            {
                Visit(edge.NextNode, reached);
            }
            else if (edge.NextNode == room && !reached.Contains(edge.PrevNode))
            {
                Visit(edge.PrevNode, reached);
            }
        }
    }

    /// <summary>Passages count as equal by their cells, so one that another edge has too goes with it.</summary>
    private void RemoveEdge(Edge edge)
    {
        _passages.RemoveAll(passage => passage == edge.PrevPassage || passage == edge.NextPassage || passage == edge.ConnectingPassage);
        foreach (var border in _borders)
        {
            border.ConnectedPassages.RemoveAll(passage => passage == edge.PrevPassage || passage == edge.NextPassage);
        }

        _edges.Remove(edge);
    }

    private static bool HasSpaceFor(Room room, Passage passage)
    {
        var widened = passage.Bounds.Widen();
        return !room.ConnectedPassages.Exists(other => widened.Intersects(other.Bounds));
    }

    /// <summary>From the room's edge straight to the line, in the given row or column.</summary>
    private static Rectangle GetWayToBorder(Rectangle room, Rectangle line, int at)
    {
        if (line.IsHorizontal)
        {
            return room.Top > line.Bottom
                ? new Rectangle(at, at, line.Bottom + 1, room.Top - 1)
                : new Rectangle(at, at, room.Bottom + 1, line.Top - 1);
        }

        return room.Left > line.Right
            ? new Rectangle(line.Right + 1, room.Left - 1, at, at)
            : new Rectangle(room.Right + 1, line.Left - 1, at, at);
    }

    /// <summary>Both ends count.</summary>
    private int IntDist(int low, int high) => random.Next(low, high + 1);

    /// <summary>A number near the middle of the range.</summary>
    private int NormalDist(int low, int high) => Math.Clamp((low + high) / 2 - 3 + random.Next(0, 7), low, high);

    /// <summary>A coin that takes a draw at every toss, even when it can never come up.</summary>
    private Func<bool> BernoulliDist(double probability) => () => probability > random.NextDouble();

    private T[] Shuffle<T>(IReadOnlyList<T> items)
    {
        T[] shuffled = [.. items];
        for (var i = 0; i < shuffled.Length; i++)
        {
            var other = random.Next(shuffled.Length);
            (shuffled[i], shuffled[other]) = (shuffled[other], shuffled[i]);
        }

        return shuffled;
    }
}
