namespace GeneratedCommon.Reflection;

/// <summary>Describes a number, a truth value or a point in time.</summary>
public sealed class PrimitiveTypeInfo<T>() : RecordTypeInfo(typeof(T))
    where T : struct
{
    public override bool IsSimple => true;

    public override object? GetInstance() => null;

    public override Array GetArray(int length) => new T[length];
}
