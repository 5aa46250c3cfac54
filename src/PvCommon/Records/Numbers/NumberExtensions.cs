namespace GeneratedCommon.Serialization;

/// <summary>Boxed values from and to numbers, for what doesn't travel through a record's accessors.</summary>
internal static class NumberExtensions
{
    /// <summary>The value as a number; the null number for anything that isn't one.</summary>
    public static Number ToNumber(this object value) => value switch
    {
        int number => new(number),
        bool truth => new(truth),
        double number => new(number),
        float number => new(number),
        byte number => new(number),
        sbyte number => new(number),
        short number => new(number),
        ushort number => new(number),
        uint number => new(number),
        long number => new(number),
        ulong number => new(number),
        DateTimeOffset date => new(date),
        DateTime date => new(date),
        TimeSpan duration => new(duration),
        Enum => new(Convert.ToInt64(value)),
        _ => default,
    };

    /// <summary>The number in exactly this type.</summary>
    public static object? ToValue(this Number number, Type type) =>
        number.IsNull ? null
        : type == typeof(int) ? (int)number
        : type == typeof(bool) ? (bool)number
        : type == typeof(double) ? (double)number
        : type == typeof(float) ? (float)number
        : type == typeof(byte) ? (byte)number
        : type == typeof(sbyte) ? (sbyte)number
        : type == typeof(short) ? (short)number
        : type == typeof(ushort) ? (ushort)number
        : type == typeof(uint) ? (uint)number
        : type == typeof(long) ? (long)number
        : type == typeof(ulong) ? (ulong)number
        : type == typeof(DateTimeOffset) ? (DateTimeOffset)number
        : type == typeof(DateTime) ? (DateTime)number
        : type == typeof(TimeSpan) ? (object)(TimeSpan)number
        : throw new InvalidCastException($"{type} isn't a type that formats can store.");
}
