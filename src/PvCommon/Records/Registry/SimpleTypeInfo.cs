namespace GeneratedCommon.Reflection;

/// <summary>Describes an immutable reference type, such as text.</summary>
public sealed class SimpleTypeInfo<T>() : RecordTypeInfo(typeof(T))
    where T : class
{
    public override bool IsSimple => true;

    public override object? GetInstance() => null;

    public override Array GetArray(int length) => new T[length];
}
