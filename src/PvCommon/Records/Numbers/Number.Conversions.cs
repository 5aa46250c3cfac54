/*
 * Moves values between Number and the plain C# types in layers. The casts into Number leave the
 * choice of kind to the constructors, and the casts out check the kind before they decode the
 * stored bits. The optional casts add only the null case, and the TryGet methods build on those. A
 * wrong kind therefore throws at every level, even from TryGet, which returns false just for the
 * null number.
 */
namespace GeneratedCommon.Serialization;

/// <remarks>
/// Integers convert to every integer width and are truncated, floats to both float widths; everything else
/// converts to its own type only. The null number converts to the optional forms alone.
/// </remarks>
public readonly partial struct Number
{
    /// <summary>
    /// The overload chosen by the argument's static type sets the kind, so (Number)(byte)5 is a
    /// _byte and (Number)5 an _int.
    /// </summary>
    public static explicit operator Number(bool value) => new(value);

    public static explicit operator Number(byte value) => new(value);

    public static explicit operator Number(sbyte value) => new(value);

    public static explicit operator Number(short value) => new(value);

    public static explicit operator Number(ushort value) => new(value);

    public static explicit operator Number(int value) => new(value);

    public static explicit operator Number(uint value) => new(value);

    public static explicit operator Number(long value) => new(value);

    public static explicit operator Number(ulong value) => new(value);

    public static explicit operator Number(float value) => new(value);

    public static explicit operator Number(double value) => new(value);

    public static explicit operator Number(DateTime value) => new(value);

    public static explicit operator Number(DateTimeOffset value) => new(value);

    public static explicit operator Number(TimeSpan value) => new(value);

    /// <summary>
    /// The default Number is the null number, because _null is the enum's zero. An absent value
    /// thus stays distinct from false, which has the kind _bool.
    /// </summary>
    public static explicit operator Number(bool? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(byte? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(sbyte? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(short? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(ushort? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(int? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(uint? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(long? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(ulong? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(float? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(double? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(DateTime? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(DateTimeOffset? value) => value is { } number ? new(number) : default;

    public static explicit operator Number(TimeSpan? value) => value is { } number ? new(number) : default;

    /// <summary>
    /// Integers aren't taken as truth values: a Number made from the int 1 throws here.
    /// </summary>
    public static explicit operator bool(Number number) => number.Type == NumberType._bool ? number.Bool : throw number.CannotConvertTo("bool");

    /// <summary>
    /// The range test relies on the integer kinds standing side by side in NumberType, from _byte
    /// to _ulong; a new kind placed between them would be let through. The cast keeps the low 8
    /// bits, so 300 becomes 44.
    /// </summary>
    public static explicit operator byte(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (byte)number._bits : throw number.CannotConvertTo("byte");

    /// <summary>
    /// Reads the low 8 bits as signed, so 200 becomes -56.
    /// </summary>
    public static explicit operator sbyte(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (sbyte)number._bits : throw number.CannotConvertTo("sbyte");

    /// <summary>
    /// Keeps 16 bits with their sign: 40000 becomes -25536.
    /// </summary>
    public static explicit operator short(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (short)number._bits : throw number.CannotConvertTo("short");

    /// <summary>
    /// Keeps 16 bits without a sign: -1 becomes 65535.
    /// </summary>
    public static explicit operator ushort(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (ushort)number._bits : throw number.CannotConvertTo("ushort");

    /// <summary>
    /// A uint of 4000000000 comes out as -294967296, because its top bit is read as the sign.
    /// </summary>
    public static explicit operator int(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (int)number._bits : throw number.CannotConvertTo("int");

    /// <summary>
    /// Negative values wrap: -1 becomes 4294967295.
    /// </summary>
    public static explicit operator uint(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (uint)number._bits : throw number.CannotConvertTo("uint");

    /// <summary>
    /// Returns the payload as it is. A _ulong above long.MaxValue comes out negative, so callers
    /// that may meet one have to look at the kind first.
    /// </summary>
    public static explicit operator long(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (long)number._bits : throw number.CannotConvertTo("long");

    /// <summary>
    /// Undoes the constructor's cast to long for a _ulong. A negative integer wraps, so -1 becomes
    /// 18446744073709551615.
    /// </summary>
    public static explicit operator ulong(Number number) => number.Type is >= NumberType._byte and <= NumberType._ulong ? (ulong)number._bits : throw number.CannotConvertTo("ulong");

    /// <summary>
    /// Each kind needs its own decoding, since a float's 32 bits mean something else when read as a
    /// double. Narrowing a double rounds it, and one beyond float's range becomes infinity. Integer
    /// kinds throw.
    /// </summary>
    public static explicit operator float(Number number) => number.Type switch
    {
        NumberType._float => number.Float,
        NumberType._double => (float)number.Double,
        _ => throw number.CannotConvertTo("float"),
    };

    /// <summary>
    /// Widening is exact, so 0.1f shows the float's own rounding and becomes about
    /// 0.100000001490116 rather than 0.1.
    /// </summary>
    public static explicit operator double(Number number) => number.Type switch
    {
        NumberType._double => number.Double,
        NumberType._float => number.Float,
        _ => throw number.CannotConvertTo("double"),
    };

    /// <summary>
    /// Only ticks are stored, so the result has DateTimeKind.Unspecified even if the value that
    /// went in was UTC or local.
    /// </summary>
    public static explicit operator DateTime(Number number) => number.Type == NumberType._DateTime ? new DateTime(number._bits) : throw number.CannotConvertTo("DateTime");

    /// <summary>
    /// The ticks are the local clock reading, not UTC, and need the offset beside them: 12:00 at
    /// +02:00 is stored as the ticks of 12:00 and 120 minutes.
    /// </summary>
    public static explicit operator DateTimeOffset(Number number) => number.Type == NumberType._DateTimeOffset
        ? new DateTimeOffset(number._bits, TimeSpan.FromMinutes(number._offset))
        : throw number.CannotConvertTo("DateTimeOffset");

    /// <summary>
    /// The payload counts ticks of 100 nanoseconds, so 10000000 is one second.
    /// </summary>
    public static explicit operator TimeSpan(Number number) => number.Type == NumberType._TimeSpan ? new TimeSpan(number._bits) : throw number.CannotConvertTo("TimeSpan");

    /// <summary>
    /// Null has to be caught first, as the plain cast would throw for it. Every other kind goes on
    /// to that cast with its checks.
    /// </summary>
    public static explicit operator bool?(Number number) => number.IsNull ? null : (bool)number;

    public static explicit operator byte?(Number number) => number.IsNull ? null : (byte)number;

    public static explicit operator sbyte?(Number number) => number.IsNull ? null : (sbyte)number;

    public static explicit operator short?(Number number) => number.IsNull ? null : (short)number;

    public static explicit operator ushort?(Number number) => number.IsNull ? null : (ushort)number;

    /// <summary>
    /// The null number gives null, a _long of 7 gives 7, and a _double of 7 throws.
    /// </summary>
    public static explicit operator int?(Number number) => number.IsNull ? null : (int)number;

    public static explicit operator uint?(Number number) => number.IsNull ? null : (uint)number;

    public static explicit operator long?(Number number) => number.IsNull ? null : (long)number;

    public static explicit operator ulong?(Number number) => number.IsNull ? null : (ulong)number;

    public static explicit operator float?(Number number) => number.IsNull ? null : (float)number;

    public static explicit operator double?(Number number) => number.IsNull ? null : (double)number;

    public static explicit operator DateTime?(Number number) => number.IsNull ? null : (DateTime)number;

    public static explicit operator DateTimeOffset?(Number number) => number.IsNull ? null : (DateTimeOffset)number;

    public static explicit operator TimeSpan?(Number number) => number.IsNull ? null : (TimeSpan)number;

    /// <summary>
    /// The cast to the optional form selects the private generic overload, which splits it into
    /// value and result. Null gives false with the default value; a number of another kind throws.
    /// </summary>
    public bool TryGet(out bool value) => TryGet((bool?)this, out value);

    public bool TryGet(out byte value) => TryGet((byte?)this, out value);

    public bool TryGet(out sbyte value) => TryGet((sbyte?)this, out value);

    public bool TryGet(out short value) => TryGet((short?)this, out value);

    public bool TryGet(out ushort value) => TryGet((ushort?)this, out value);

    /// <summary>
    /// A _long that doesn't fit still returns true with its low 32 bits, so true doesn't promise
    /// that the value was kept whole.
    /// </summary>
    public bool TryGet(out int value) => TryGet((int?)this, out value);

    public bool TryGet(out uint value) => TryGet((uint?)this, out value);

    public bool TryGet(out long value) => TryGet((long?)this, out value);

    public bool TryGet(out ulong value) => TryGet((ulong?)this, out value);

    public bool TryGet(out float value) => TryGet((float?)this, out value);

    public bool TryGet(out double value) => TryGet((double?)this, out value);

    public bool TryGet(out DateTime value) => TryGet((DateTime?)this, out value);

    public bool TryGet(out DateTimeOffset value) => TryGet((DateTimeOffset?)this, out value);

    public bool TryGet(out TimeSpan value) => TryGet((TimeSpan?)this, out value);

    /// <summary>
    /// Here the out value is itself optional, so it is null exactly when the result is false.
    /// </summary>
    public bool TryGet(out bool? value) => (value = (bool?)this).HasValue;

    public bool TryGet(out byte? value) => (value = (byte?)this).HasValue;

    public bool TryGet(out sbyte? value) => (value = (sbyte?)this).HasValue;

    public bool TryGet(out short? value) => (value = (short?)this).HasValue;

    public bool TryGet(out ushort? value) => (value = (ushort?)this).HasValue;

    public bool TryGet(out int? value) => (value = (int?)this).HasValue;

    public bool TryGet(out uint? value) => (value = (uint?)this).HasValue;

    public bool TryGet(out long? value) => (value = (long?)this).HasValue;

    public bool TryGet(out ulong? value) => (value = (ulong?)this).HasValue;

    public bool TryGet(out float? value) => (value = (float?)this).HasValue;

    public bool TryGet(out double? value) => (value = (double?)this).HasValue;

    public bool TryGet(out DateTime? value) => (value = (DateTime?)this).HasValue;

    public bool TryGet(out DateTimeOffset? value) => (value = (DateTimeOffset?)this).HasValue;

    public bool TryGet(out TimeSpan? value) => (value = (TimeSpan?)this).HasValue;

    /// <summary>
    /// Null leaves zero in the out value, which looks like a real zero, so only the result tells
    /// them apart.
    /// </summary>
    private static bool TryGet<T>(T? number, out T value)
        where T : struct
    {
        value = number.GetValueOrDefault();
        return number.HasValue;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that the casts can use it in throw
    /// expressions. The message names the kind held, as in "cannot convert to int. actual:
    /// _double".
    /// </summary>
    private InvalidCastException CannotConvertTo(string target) => new($"cannot convert to {target}. actual: {Type}");
}
