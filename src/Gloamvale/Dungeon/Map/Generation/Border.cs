namespace MapGenerator;

/// <summary>A line that divides the floor; passages meet on it.</summary>
public sealed class Border(Rectangle bounds)
{
    public Rectangle Bounds { get; } = bounds;

    /// <summary>The passages that lead from a room to this line.</summary>
    public List<Passage> ConnectedPassages { get; } = [];
}
