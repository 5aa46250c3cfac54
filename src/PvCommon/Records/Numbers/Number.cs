/*
 * Packs a value of any supported kind into 64 bits and a kind tag, so it can travel without
 * boxing. The constructors encode the value, and the properties named after types decode the bits
 * without looking at the kind. ToValue and the checked casts in the other half of the struct use
 * the kind to pick the right decoding.
 */
namespace GeneratedCommon.Serialization;

/// <summary>A number, truth value or point in time with its kind, as it travels between records and formats.</summary>
public readonly partial struct Number
{
    /// <summary>
    /// Holds an integer's value, a float's or double's bit pattern, or a date's or duration's
    /// ticks.
    /// </summary>
    private readonly long _bits;
    /// <summary>
    /// Minutes, set only for a DateTimeOffset. Offsets reach at most 14 hours, or 840 minutes, so a
    /// short is enough.
    /// </summary>
    private readonly short _offset;

    /// <summary>An empty number of this kind.</summary>
    public Number(NumberType type) => Type = type;

    public Number(bool value) : this(NumberType._bool, value ? 1 : 0)
    {
    }

    public Number(byte value) : this(NumberType._byte, value)
    {
    }

    public Number(sbyte value) : this(NumberType._sbyte, value)
    {
    }

    public Number(short value) : this(NumberType._short, value)
    {
    }

    public Number(ushort value) : this(NumberType._ushort, value)
    {
    }

    public Number(int value) : this(NumberType._int, value)
    {
    }

    public Number(uint value) : this(NumberType._uint, value)
    {
    }

    public Number(long value) : this(NumberType._long, value)
    {
    }

    /// <summary>
    /// Keeps all 64 bits: ulong.MaxValue is stored as -1, and Ulong casts it back.
    /// </summary>
    public Number(ulong value) : this(NumberType._ulong, (long)value)
    {
    }

    /// <summary>
    /// The unsigned pattern leaves the upper 32 bits zero, even for a negative float.
    /// </summary>
    public Number(float value) : this(NumberType._float, BitConverter.SingleToUInt32Bits(value))
    {
    }

    public Number(double value) : this(NumberType._double, BitConverter.DoubleToInt64Bits(value))
    {
    }

    /// <summary>
    /// The DateTime's Kind isn't stored.
    /// </summary>
    public Number(DateTime value) : this(NumberType._DateTime, value.Ticks)
    {
    }

    /// <summary>Keeps the clock reading and the offset in whole minutes.</summary>
    public Number(DateTimeOffset value) : this(NumberType._DateTimeOffset, value.Ticks) => _offset = (short)value.TotalOffsetMinutes;

    public Number(TimeSpan value) : this(NumberType._TimeSpan, value.Ticks)
    {
    }

    private Number(NumberType type, long bits)
    {
        Type = type;
        _bits = bits;
    }

    public NumberType Type { get; }

    /// <summary>
    /// True for default(Number) too.
    /// </summary>
    public bool IsNull => Type == NumberType._null;

    // The plain payload, whatever the kind.
    public bool Bool => (_bits & 1) != 0;

    /// <summary>
    /// From here on the narrow forms cut the payload down, so they fit only when Type is known to
    /// match.
    /// </summary>
    public byte Byte => (byte)_bits;

    public sbyte Sbyte => (sbyte)_bits;

    public short Short => (short)_bits;

    public ushort Ushort => (ushort)_bits;

    public int Int => (int)_bits;

    public uint Uint => (uint)_bits;

    public long Long => _bits;

    public ulong Ulong => (ulong)_bits;

    /// <summary>
    /// The pattern sits in the low 32 bits, which the cast to int picks out.
    /// </summary>
    public float Float => BitConverter.Int32BitsToSingle((int)_bits);

    public double Double => BitConverter.Int64BitsToDouble(_bits);

    /// <summary>The value in the type that its kind stands for; null for the null number.</summary>
    public object? ToValue() => Type switch
    {
        NumberType._bool => Bool,
        NumberType._byte => Byte,
        NumberType._sbyte => Sbyte,
        NumberType._short => Short,
        NumberType._ushort => Ushort,
        NumberType._int => Int,
        NumberType._uint => Uint,
        NumberType._long => Long,
        NumberType._ulong => Ulong,
        NumberType._float => Float,
        NumberType._double => Double,
        NumberType._DateTime => (DateTime)this,
        NumberType._DateTimeOffset => (DateTimeOffset)this,
        NumberType._TimeSpan => (TimeSpan)this,
        _ => (object?)null,
    };

    /// <summary>
    /// The null number gives an empty text, because ToValue returns null for it.
    /// </summary>
    public override string ToString() => ToValue()?.ToString() ?? "";
}
