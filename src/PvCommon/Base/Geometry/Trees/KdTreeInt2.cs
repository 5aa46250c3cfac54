namespace PvCommon.Geometry;

/// <summary>Maps cells of the plane to values and finds those inside a box. A callback must not change the tree.</summary>
public sealed class KdTreeInt2<TValue>
{
    private readonly Int._2.KdTree<TValue> _tree = new();

    public delegate void Updater(IntVector key, ref TValue value);

    /// <summary>Answers whether the entry shall go.</summary>
    public delegate bool Remover(IntVector key, ref TValue value);

    public delegate void Getter(IntVector key, TValue value);

    public int Count => _tree.Count;

    public bool IsEmpty => _tree.IsEmpty;

    public void Add(IntVector key, TValue value) => _tree.Add((key.X, key.Y), value);

    /// <summary>For a new key, the updater is handed the default value.</summary>
    public void Add(IntVector key, Updater updater) => updater(key, ref _tree.GetOrAdd((key.X, key.Y)));

    public bool Contains(IntVector p) => _tree.Contains((p.X, p.Y));

    public void Remove(IntVector key) => _tree.Remove((key.X, key.Y));

    public void Remove(IntVector key, Remover remover)
    {
        if (Contains(key) && remover(key, ref _tree.GetOrAdd((key.X, key.Y))))
        {
            Remove(key);
        }
    }

    public List<(IntVector Key, TValue Value)> Range(Rect rect)
    {
        List<(IntVector, TValue)> results = [];
        Range(rect, results.Add);
        return results;
    }

    public void Range(Rect rect, Getter results)
    {
        foreach (var (key, value) in _tree.Within(new((rect.Min.X, rect.Min.Y), (rect.Max.X, rect.Max.Y))))
        {
            results(new(key.Item1, key.Item2), value);
        }
    }

    /// <summary>A box, edges included.</summary>
    public readonly record struct Rect(IntVector Min, IntVector Max)
    {
        public bool Intersects(Rect rect) => rect.Min.X <= Max.X && Min.X <= rect.Max.X && rect.Min.Y <= Max.Y && Min.Y <= rect.Max.Y;

        public bool Contains(IntVector p) => Intersects(new(p, p));
    }
}
