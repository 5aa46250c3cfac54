using System.Collections;

namespace PvCommon;

/// <summary>The matching items of a list, which lose their place in it by being enumerated.</summary>
public readonly struct RemoveEnumerable<TElement, TState>(
    List<TElement> list, Func<TElement, TState, bool> predicate, TState state) : IEnumerable<TElement>
{
    public RemoveEnumerator<TElement, TState> GetEnumerator() => new(list, predicate, state);

    IEnumerator<TElement> IEnumerable<TElement>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
