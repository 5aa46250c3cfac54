using System.Collections;
using PvCommon;

namespace GeneratedCommon.CommonTypes;

/// <summary>64 bits, the lowest first. Positions beyond them go round.</summary>
[Alias<long>, Fast]
public partial struct BitArray64 : IEnumerable<bool>
{
    public bool this[int position]
    {
        readonly get => (Value >> position & 1) != 0;
        set => _value.SetBit(position, value);
    }

    /// <summary>So many of the lowest bits are set, fewer than all.</summary>
    public static BitArray64 Filled(int count) => new((1L << count) - 1);

    public void Flip(int position) => this[position] = !this[position];

    public readonly TakeBitsEnumerable Take(int count) => new(Value, Math.Min(count, 64));

    public readonly TakeBitsEnumerator GetEnumerator() => Take(64).GetEnumerator();

    readonly IEnumerator<bool> IEnumerable<bool>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
