namespace PvCommon;

/// <summary>64 flags. An index is taken modulo 64.</summary>
public struct BitArray64(long bits)
{
    public static readonly BitArray64 All = new(-1);
    public static readonly BitArray64 None = new(0);

    private long _bits = bits;

    public readonly long Bits => _bits;

    public bool this[int index]
    {
        readonly get => (_bits >> index & 1) != 0;
        set => _bits.SetBit(index, value);
    }
}
