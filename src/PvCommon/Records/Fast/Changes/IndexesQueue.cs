using System.Collections;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Collects the paths that have changed, each once. Once the whole has changed, it holds only the empty path.</summary>
public sealed class IndexesQueue : IReadOnlyList<Indexes>
{
    private readonly List<Indexes> _list = [];
    private readonly HashSet<Indexes> _set = [];

    public int Count => _list.Count;

    public Indexes this[int index] => _list[index];

    public void Add(Indexes i)
    {
        if (i == Indexes.Empty)
        {
            Clear();
        }

        if (!_set.Contains(Indexes.Empty) && _set.Add(i))
        {
            _list.Add(i);
        }
    }

    public void Clear()
    {
        _list.Clear();
        _set.Clear();
    }

    public string Dump() => $"[{Count}]{{{string.Join(" / ", _list)}}}";

    public IEnumerator<Indexes> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
