namespace PvCommon.Inventories;

/// <summary>Makes keys from values, so that an item's key and the key of a lookup always are of the same kind.</summary>
public static class IdentityExtensions
{
    public static Identity ToIdentity(this byte value) => new((int)value);

    public static Identity ToIdentity(this sbyte value) => new((int)value);

    public static Identity ToIdentity(this short value) => new((int)value);

    public static Identity ToIdentity(this ushort value) => new((int)value);

    public static Identity ToIdentity(this int value) => new(value);

    public static Identity ToIdentity(this uint value) => new(unchecked((int)value));

    public static Identity ToIdentity(this long value) => new(value);

    public static Identity ToIdentity(this ulong value) => new(unchecked((long)value));

    public static Identity ToIdentity(this string? value) => new(value);

    /// <summary>Counts the clock reading, so one instant read in two offsets gives two keys.</summary>
    public static Identity ToIdentity(this DateTimeOffset value) => new(value.Ticks);

    public static Identity ToIdentity(this byte? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this sbyte? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this short? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this ushort? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this int? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this uint? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this long? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this ulong? value) => value?.ToIdentity() ?? default;

    public static Identity ToIdentity(this DateTimeOffset? value) => value?.ToIdentity() ?? default;

    /// <summary>The wrapped int; null when there is no key.</summary>
    public static int? AsInt(this Identity? identity) => identity is { HasValue: true } key ? key.AsInt() : null;
}
