namespace GeneratedCommon.Reflection;

public sealed class NullableTypeInfo(RecordTypeInfo elementType) : RecordTypeInfo(typeof(Nullable<>).MakeGenericType(elementType.Type))
{
    public RecordTypeInfo ElementType { get; } = elementType;
}
