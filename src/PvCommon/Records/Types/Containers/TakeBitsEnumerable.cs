/*
 * Enumerates the lowest count bits of value as booleans. Every call makes a new enumerator, which
 * can't be reset, starting before bit 0.
 */
using System.Collections;

namespace GeneratedCommon.CommonTypes;

/// <summary>The lowest bits of a number.</summary>
public readonly struct TakeBitsEnumerable(long value, int count) : IEnumerable<bool>
{
    public TakeBitsEnumerator GetEnumerator() => new(value, count);

    IEnumerator<bool> IEnumerable<bool>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
