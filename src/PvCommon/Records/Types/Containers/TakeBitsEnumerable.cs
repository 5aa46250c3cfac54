using System.Collections;

namespace GeneratedCommon.CommonTypes;

/// <summary>The lowest bits of a number.</summary>
public readonly struct TakeBitsEnumerable(long value, int count) : IEnumerable<bool>
{
    public IEnumerator<bool> GetEnumerator()
    {
        for (var i = 0; i < count; i++)
        {
            yield return (value >> i & 1) != 0;
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
