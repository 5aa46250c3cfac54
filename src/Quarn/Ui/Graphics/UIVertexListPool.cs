namespace Quarn;

/// <summary>Lends lists of vertices, so that drawing makes no new ones. Main thread only.</summary>
public static class UIVertexListPool
{
    private static readonly Stack<List<Vertex>> Free = [];

    /// <summary>How many lists the pool has ever made.</summary>
    public static int CountAll { get; private set; }

    public static int CountInactive => Free.Count;

    public static int CountActive => CountAll - CountInactive;

    /// <summary>An empty list.</summary>
    public static List<Vertex> Get()
    {
        if (Free.TryPop(out var list))
        {
            return list;
        }

        CountAll++;
        return [];
    }

    public static void Release(List<Vertex> list)
    {
        if (Free.TryPeek(out var last) && last == list)
        {
            throw new InvalidOperationException("Internal error. Trying to destroy object that is already released to pool.");
        }

        list.Clear();
        Free.Push(list);
    }
}
