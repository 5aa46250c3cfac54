/*
 * Holds either one optional value or an optional array, and tells them apart by whether the array
 * is null. The implicit operators let callers pass bare values, arrays or optionals directly.
 */
namespace PvCommon;

/// <summary>One value or an array of values, each of which may be absent.</summary>
public readonly struct OptionalHolder<T>
{
    private readonly Optional<T> _value;

    /// <summary>
    /// The implicit conversion marks the value as present, even a null.
    /// </summary>
    public OptionalHolder(T? value) => _value = value;

    public OptionalHolder(Optional<T> value) => _value = value;

    /// <summary>
    /// A null array leaves IsArray false and the single value absent, unlike a null value.
    /// </summary>
    public OptionalHolder(T[]? array) => OptionalArray = array;

    public OptionalHolder(OptionalArray<T> array) => OptionalArray = array;

    /// <summary>
    /// Gives the raw items without their presence, so check OptionalArray where absence matters.
    /// </summary>
    public T[]? Array => OptionalArray.Items;

    /// <summary>
    /// While an array is held, this casts the array itself to T and throws if T cannot be one; test
    /// IsArray first.
    /// </summary>
    public T? Value => OptionalValue.GetValueOrDefault();

    public bool IsArray => !OptionalArray.IsNull;

    public OptionalArray<T> OptionalArray { get; }

    /// <summary>The single value; an array is one only among objects of any type.</summary>
    public Optional<T> OptionalValue => IsArray ? (T)(object)Array! : _value;

    public static implicit operator OptionalHolder<T>(T? value) => new(value);

    public static implicit operator OptionalHolder<T>(Optional<T> value) => new(value);

    public static implicit operator OptionalHolder<T>(T[]? array) => new(array);

    public static implicit operator OptionalHolder<T>(OptionalArray<T> array) => new(array);

    public static implicit operator OptionalHolder<T>(Optional<T>[] items) => new(new OptionalArray<T>(items));

    public static implicit operator OptionalHolder<T>(IOptional<T>[] items) => new(new OptionalArray<T>(items));

    /// <summary>
    /// Absent items print as nothing: 1, absent, 3 gives [3] (1), , (3).
    /// </summary>
    public override string ToString() =>
        IsArray ? $"[{OptionalArray.Length}] {string.Join(", ", OptionalArray)}" : OptionalValue.ToString();
}
