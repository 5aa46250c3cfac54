using GeneratedCommon.Reflection;

namespace PvCommon.Inventories;

/// <summary>The key of an item: an int, a long, a text, or nothing.</summary>
/// <remarks>The kind is part of the key: the int 5 and the long 5 are different keys.</remarks>
public readonly struct Identity : IEquatable<Identity>, IComparable<Identity>, IComparable
{
    private static readonly object IntKind = new();
    private static readonly object LongKind = new();

    // The text itself, or the kind of the number: a boxed number would cost every lookup an allocation.
    private readonly object? _textOrKind;
    private readonly long _number;

    public Identity(int value) => (_textOrKind, _number) = (IntKind, value);

    public Identity(long value) => (_textOrKind, _number) = (LongKind, value);

    public Identity(int? value) => this = value is { } number ? new(number) : default;

    public Identity(long? value) => this = value is { } number ? new(number) : default;

    public Identity(string? value) => _textOrKind = value;

    public object? Value => IsInt ? (int)_number : IsLong ? _number : _textOrKind;

    public bool HasValue => _textOrKind is not null;

    public bool IsInt => _textOrKind == IntKind;

    private bool IsLong => _textOrKind == LongKind;

    public static bool operator ==(Identity left, Identity right) => left.Equals(right);

    public static bool operator !=(Identity left, Identity right) => !left.Equals(right);

    public int AsInt() => IsInt ? (int)_number : (int)Value!;

    public bool Equals(Identity other) => _number == other._number
        && (_textOrKind == other._textOrKind || (_textOrKind is string text && text.Equals(other._textOrKind as string)));

    public override bool Equals(object? obj) => obj is Identity other && Equals(other);

    public override int GetHashCode() => _textOrKind is string text ? text.GetHashCode() : _number.GetHashCode();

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
