namespace GeneratedCommon.Reflection;

public sealed class ArrayTypeInfo(RecordTypeInfo elementType) : RecordTypeInfo(elementType.Type.MakeArrayType())
{
    public RecordTypeInfo ElementType { get; } = elementType;

    public override object? GetInstance() => ElementType.GetInstance();

    public override Array? GetArray(int length) => ElementType.GetArray(length);
}
