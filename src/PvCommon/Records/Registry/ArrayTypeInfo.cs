namespace GeneratedCommon.Reflection;

public sealed class ArrayTypeInfo(RecordTypeInfo elementType) : RecordTypeInfo(elementType.Type.MakeArrayType())
{
    public RecordTypeInfo ElementType { get; } = elementType;

    public override object? GetInstance() => ElementType.GetInstance();

    public override Array? GetArray(int length) => ElementType.GetArray(length);

    /// <summary>Fills a place; an array of plain values would quietly take null for zero, so it refuses it.</summary>
    internal void SetItem(Array array, int index, object? item)
    {
        if (item is null && ElementType.Type.IsValueType && ElementType is not NullableTypeInfo)
        {
            throw new InvalidCastException($"An array of {ElementType.Type} has no place for null.");
        }

        array.SetValue(item, index);
    }
}
