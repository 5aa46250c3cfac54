/*
 * Stores a value beside a flag, so that absence does not depend on null. Value checks the flag and
 * throws, while GetValueOrDefault returns the stored field without looking at it.
 */
namespace PvCommon;

/// <summary>A value that may be absent, of any type: a null can be present.</summary>
public readonly struct Optional<T> : IOptional<T>
{
    private readonly T? _value;

    public Optional(T? value)
        : this(value, true)
    {
    }

    public Optional(IOptional<T> optional)
        : this(optional.GetValueOrDefault(), optional.HasValue)
    {
    }

    internal Optional(T? value, bool hasValue) => (_value, HasValue) = (value, hasValue);

    /// <summary>
    /// The flag of a default struct is false, so the elements of a new array of optionals are
    /// already absent.
    /// </summary>
    public static Optional<T> None => default;

    public bool HasValue { get; }

    public T? Value => HasValue ? _value : throw new NullReferenceException("There is no value: check HasValue first.");

    public static implicit operator Optional<T>(T? value) => new(value);

    public static explicit operator T?(Optional<T> optional) => optional.Value;

    public T? GetValueOrDefault() => _value;

    public override string ToString() => HasValue ? $"({_value})" : "";
}
