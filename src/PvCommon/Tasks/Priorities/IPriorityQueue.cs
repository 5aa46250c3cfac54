using System.Diagnostics.CodeAnalysis;

namespace GeneratedCommon.Collections;

public interface IPriorityQueue<T, TPriority>
{
    /// <summary>The element with the greatest priority, or none.</summary>
    T? First { get; }

    int Count { get; }

    void Enqueue(TPriority priority, T elem);

    bool TryDequeue([MaybeNullWhen(false)] out T value);

    bool Remove(T elem);

    /// <summary>Does nothing for an element that is not queued.</summary>
    void Update(TPriority newPriority, T elem);
}
