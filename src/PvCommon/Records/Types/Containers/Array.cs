using GeneratedCommon.Perf.Serialization;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.CommonTypes;

/// <summary>An alias of an array. Two are equal only when they hold the very same array.</summary>
[Fast]
public record struct Array<T> : ITypeAlias<T[]?>, ISerializable
{
#pragma warning disable IDE1006 // The field is private but for ValueRef, as in the generated aliases.
    internal T[]? _value;
#pragma warning restore IDE1006

    public Array(T[]? value) => _value = value;

    public readonly T[]? Value => _value;

    public readonly int Discriminator => 0;

    readonly object? ITypeAlias.Value => _value;

    public static explicit operator Array<T>(T[]? value) => new(value);

    public static explicit operator T[]?(Array<T> alias) => alias._value;

    public void Serialize(ref Formatter f, Indexes i) => f.Write(ref _value, i);

    public void Deserialize(ref Parser p, Indexes i) => p.Read(ref _value, i);

    public readonly struct Shapes : SActivator<Array<T>>, SRead<Array<T>>, SWrite<Array<T>>
    {
        public Array<T> CreateInstance(int discriminator) => default;

        public bool Read(ref Parser p, ref Array<T> x, Indexes i) => p.Read(ref x._value, i);

        public void Write(ref Formatter f, ref Array<T> x, Indexes i) => x.Serialize(ref f, i);
    }
}
