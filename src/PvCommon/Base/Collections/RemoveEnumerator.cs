using System.Collections;

namespace PvCommon;

/// <summary>Moves the kept items together on its way; disposing it shortens the list.</summary>
public struct RemoveEnumerator<TElement, TState>(
    List<TElement> list, Func<TElement, TState, bool> predicate, TState state) : IEnumerator<TElement>
{
    private int _examined;
    private int _removed;

    public readonly TElement Current => list[_examined - 1];

    readonly object? IEnumerator.Current => Current;

    public bool MoveNext()
    {
        while (_examined < list.Count)
        {
            var item = list[_examined];
            if (_removed > 0)
            {
                list[_examined - _removed] = item;
            }

            // An item counts as examined only after its test, so that none is lost when the test fails.
            var isMatch = predicate(item, state);
            _examined++;
            if (isMatch)
            {
                _removed++;
                return true;
            }
        }

        return false;
    }

    public void Dispose()
    {
        _examined -= _removed;
        list.RemoveRange(_examined, _removed);
        _removed = 0;
    }

    public readonly void Reset() => throw new NotSupportedException();
}
