namespace PvCommon;

/// <summary>Holds a value where an object is needed.</summary>
public sealed class Box<T>(T value = default)
    where T : struct
{
    public T Value { get; set; } = value;

    public static implicit operator T(Box<T> box) => box.Value;

    public static implicit operator Box<T>(T value) => new(value);
}
