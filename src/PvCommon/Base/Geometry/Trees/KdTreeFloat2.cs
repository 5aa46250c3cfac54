using PvCommon.Mathematics;

namespace PvCommon.Geometry;

/// <summary>Maps points of the plane to values and finds those inside a box. An invalid point lies in no box.</summary>
public sealed class KdTreeFloat2<TValue>
{
    private readonly Float._2.KdTree<TValue> _tree = new();

    public int Count => _tree.Count;

    public bool IsEmpty => _tree.IsEmpty;

    public void Add(Vector key, TValue value) => _tree.Add((key.X, key.Y), value);

    public bool Contains(Vector p) => _tree.Contains((p.X, p.Y));

    /// <summary>An invalid key equals none, so it removes nothing.</summary>
    public void Remove(Vector key)
    {
        if (key.IsValid)
        {
            _tree.Remove((key.X, key.Y));
        }
    }

    public List<(Vector Key, TValue Value)> Range(Rect rect)
    {
        List<(Vector, TValue)> results = [];
        Range(rect, results);
        return results;
    }

    public void Range(Rect rect, List<(Vector Key, TValue Value)> results)
    {
        if (rect.Min.IsValid && rect.Max.IsValid)
        {
            var found = _tree.Within(new((rect.Min.X, rect.Min.Y), (rect.Max.X, rect.Max.Y)));
            results.AddRange(found.Select(static x => (new Vector(x.Key.Item1, x.Key.Item2), x.Value)));
        }
    }

    /// <summary>A box, edges included.</summary>
    public readonly record struct Rect(Vector Min, Vector Max)
    {
        public bool Intersects(Rect rect) => rect.Min.X <= Max.X && Min.X <= rect.Max.X && rect.Min.Y <= Max.Y && Min.Y <= rect.Max.Y;

        public bool Contains(Vector p) => Intersects(new(p, p));
    }
}
