using System.Runtime.CompilerServices;

namespace PvCommon;

/// <summary>Nothing, one value or an array of values, without a collection for the one.</summary>
public readonly struct Holder<T>
{
    private readonly object? _value;

    public Holder(T? value) => _value = value;

    /// <summary>Holds this very array, however short.</summary>
    // Without this overload, an array of a derived type would be passed as a span and copied.
    [OverloadResolutionPriority(1)]
    public Holder(T[]? array) => _value = array;

    /// <summary>Copies the values; a single one is held without an array.</summary>
    public Holder(ReadOnlySpan<T> values) => _value = values switch
    {
        [] => null,
        [var value] => value,
        _ => values.ToArray(),
    };

    public T[]? Array => _value as T[];

    /// <summary>The single value.</summary>
    public T? Value => (T?)_value;

    public bool IsArray => _value is T[];

    public bool IsNull => _value is null;

    public T? FirstElement => Array is { } array ? array.FirstOrDefault() : Value;

    internal T[] Items => Array ?? (IsNull ? [] : [Value!]);

    public static implicit operator Holder<T>(T? value) => new(value);

    public static implicit operator Holder<T>(T[]? array) => new(array);

    public bool Any() => Array is { } array ? array.Length > 0 : !IsNull;

    public bool Any(Func<T, bool> predicate) => Items.Any(predicate);

    public int Sum(Func<T, int> selector) => Items.Sum(selector);

    public Holder<T> Concat(Holder<T> other)
    {
        if (IsNull)
        {
            return other;
        }

        return other.IsNull ? this : (T[])[.. Items, .. other.Items];
    }

    public override string ToString() =>
        Array is { } array ? $"[{array.Length}] {string.Join<T>(", ", array)}" : _value?.ToString() ?? "";
}
