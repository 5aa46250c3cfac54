namespace GeneratedCommon.Collections;

/// <summary>A fixed set for fast membership tests.</summary>
public readonly struct CompactSet<TKey, TComparer>(IEnumerable<TKey> values)
    where TKey : notnull
    where TComparer : struct, IEqualityComparer<TKey>
{
    private readonly CompactDictionary<TKey, ValueTuple, TComparer> _keys =
        new(values.Select(x => KeyValuePair.Create(x, default(ValueTuple))));

    /// <summary>True for a default value, which can't be asked anything else.</summary>
    public bool IsNull => _keys.IsNull;

    /// <inheritdoc cref="CompactDictionary{TKey, TValue, TComparer}.PowerOf2"/>
    public static int PowerOf2(int x) => CompactDictionary<TKey, ValueTuple, TComparer>.PowerOf2(x);

    public bool Contains(TKey key) => _keys.TryGet(key, out _);
}
