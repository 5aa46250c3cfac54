namespace PvCommon;

/// <summary>Single bits of an integer. An index is taken modulo the integer's width.</summary>
public static class BitArrayExtension
{
    public static bool GetBit(this ref int x, int index) => (x >> index & 1) != 0;

    public static bool GetBit(this ref long x, int index) => (x >> index & 1) != 0;

    public static void SetBit(this ref int x, int index, bool value) => x = value ? x | 1 << index : x & ~(1 << index);

    public static void SetBit(this ref long x, int index, bool value) => x = value ? x | 1L << index : x & ~(1L << index);
}
