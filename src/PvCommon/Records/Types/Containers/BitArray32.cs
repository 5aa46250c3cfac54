using System.Collections;
using PvCommon;

namespace GeneratedCommon.CommonTypes;

/// <summary>32 bits, the lowest first. Positions beyond them go round.</summary>
[Alias<int>, Fast]
public partial struct BitArray32 : IEnumerable<bool>
{
    public bool this[int position]
    {
        readonly get => (Value >> position & 1) != 0;
        set => _value.SetBit(position, value);
    }

    /// <summary>So many of the lowest bits are set, fewer than all.</summary>
    public static BitArray32 Filled(int count) => new((1 << count) - 1);

    public void Flip(int position) => this[position] = !this[position];

    public readonly TakeBitsEnumerable Take(int count) => new(Value, Math.Min(count, 32));

    public readonly TakeBitsEnumerator GetEnumerator() => Take(32).GetEnumerator();

    readonly IEnumerator<bool> IEnumerable<bool>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
