using System.Collections;

namespace GeneratedCommon.CommonTypes;

/// <summary>Goes through the lowest bits of a number, bit 0 first.</summary>
public struct TakeBitsEnumerator(long value, int count) : IEnumerator<bool>
{
    private int _index = -1;

    public readonly bool Current => (value >> _index & 1) != 0;

    readonly object IEnumerator.Current => Current;

    public bool MoveNext() => ++_index < count;

    public readonly void Reset() => throw new NotSupportedException();

    public readonly void Dispose()
    {
    }
}
