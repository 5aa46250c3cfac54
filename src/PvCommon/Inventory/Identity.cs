using GeneratedCommon.Reflection;

namespace PvCommon.Inventories;

/// <summary>The key of an item: an int, a long, a text, or nothing.</summary>
/// <remarks>The kind is part of the key: the int 5 and the long 5 are different keys.</remarks>
public readonly struct Identity(object? value) : IEquatable<Identity>, IComparable<Identity>, IComparable
{
    public Identity(int value)
        : this((object)value)
    {
    }

    public Identity(long value)
        : this((object)value)
    {
    }

    public Identity(int? value)
        : this((object?)value)
    {
    }

    public Identity(long? value)
        : this((object?)value)
    {
    }

    public object? Value { get; } = value;

    public bool HasValue => Value is not null;

    public bool IsInt => Value is int;

    public static bool operator ==(Identity left, Identity right) => left.Equals(right);

    public static bool operator !=(Identity left, Identity right) => !left.Equals(right);

    public int AsInt() => (int)Value!;

    public bool Equals(Identity other) => Equals(Value, other.Value);

    public override bool Equals(object? obj) => obj is Identity other && Equals(other);

    public override int GetHashCode() => Value?.GetHashCode() ?? 0;

    /// <summary>Orders keys of one kind; a key comes after the empty key.</summary>
    public int CompareTo(Identity other) =>
        ((IComparable?)Value ?? throw new NullReferenceException("An empty key can't be compared.")).CompareTo(other.Value);

    public int CompareTo(object? obj) => CompareTo((Identity)obj!);

    public int CompareTo(int value) => CompareTo(new Identity(value));

    public int CompareTo(long value) => CompareTo(new Identity(value));

    public int CompareTo<T>(T value)
        where T : ITypeAlias<int> =>
        CompareTo(new Identity(value.Value));

    public override string? ToString() => Value?.ToString();
}
