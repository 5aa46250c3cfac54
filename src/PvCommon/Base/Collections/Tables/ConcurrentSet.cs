using System.Collections;
using System.Collections.Concurrent;

namespace GeneratedCommon.Collections;

/// <summary>A set for any number of threads. Copies share it only when they are made after its first use.</summary>
public struct ConcurrentSet<T> : IEnumerable<T>
    where T : notnull
{
    private ConcurrentDictionary<T, T>? _inner;

    public ConcurrentDictionary<T, T> Inner => LazyInitializer.EnsureInitialized(ref _inner, static () => []);

    public bool TryAdd(T value) => Inner.TryAdd(value, value);

    public bool TryRemove(T value) => Inner.TryRemove(value, out _);

    public bool Contains(T value) => Inner.ContainsKey(value);

    /// <summary>Walks a snapshot.</summary>
    public IEnumerator<T> GetEnumerator() => Inner.Keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
