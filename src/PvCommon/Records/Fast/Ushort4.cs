namespace GeneratedCommon.Perf.Serialization;

/// <summary>Four 16-bit values in one word, the first one lowest.</summary>
public readonly record struct Ushort4(ulong Value)
{
    public Ushort4(ushort u0, ushort u1, ushort u2, ushort u3)
        : this(Pack(u0, u1, u2, u3))
    {
    }

    public ushort this[int i] => (ushort)(Value >> (16 * i));

    public static ulong Pack(ushort u0, ushort u1, ushort u2, ushort u3) => u0 | (ulong)u1 << 16 | (ulong)u2 << 32 | (ulong)u3 << 48;
}
