using System.Collections.Concurrent;

namespace PvCommon;

/// <summary>Keeps objects for reuse, for any thread. Put an object back once only, or two users will share it.</summary>
public sealed class ObjectPool<T>(Func<T> generator)
{
    private readonly ConcurrentQueue<T> _pool = new();

    public T GetObject() => _pool.TryDequeue(out var item) ? item : generator();

    public void PutObject(T item) => _pool.Enqueue(item);
}
