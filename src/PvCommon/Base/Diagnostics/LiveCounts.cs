using System.Collections.Concurrent;

namespace GeneratedCommon.Diagnostics;

/// <summary>Counts by key from any thread, the finalizer's included.</summary>
internal sealed class LiveCounts<TKey>
    where TKey : notnull
{
    private readonly ConcurrentDictionary<TKey, int> _counts = [];

    public void Add(TKey key, int amount) => _counts.AddOrUpdate(key, amount, (_, count) => count + amount);

    public (TKey, int)[] GetOpen() => [.. _counts.ToArray().Where(static x => x.Value != 0).Select(static x => (x.Key, x.Value))];
}
