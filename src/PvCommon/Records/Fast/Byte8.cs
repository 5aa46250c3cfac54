/*
 * Packs eight bytes into a ulong and gets each back by shifting.
 */
namespace GeneratedCommon.Perf.Serialization;

/// <summary>Eight bytes in one word, the first one lowest.</summary>
public readonly record struct Byte8(ulong Value)
{
    public Byte8(byte b0, byte b1, byte b2, byte b3, byte b4, byte b5, byte b6, byte b7)
        : this(Pack(b0, b1, b2, b3, b4, b5, b6, b7))
    {
    }

    /// <summary>
    /// Takes 0 to 7. C# masks the shift to six bits, so 8 would give byte 0 again.
    /// </summary>
    public byte this[int i] => (byte)(Value >> (8 * i));

    /// <summary>
    /// Joins neighbours first, the earlier one below: b0 = 1 and b1 = 2 make 0x0201.
    /// </summary>
    public static ulong Pack(byte b0, byte b1, byte b2, byte b3, byte b4, byte b5, byte b6, byte b7) =>
        Ushort4.Pack((ushort)(b0 | b1 << 8), (ushort)(b2 | b3 << 8), (ushort)(b4 | b5 << 8), (ushort)(b6 | b7 << 8));
}
