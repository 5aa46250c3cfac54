namespace GeneratedCommon.Reflection;

/// <summary>Describes one kind of a family; its fields begin with those of the family's base.</summary>
public sealed class MergedChildTypeInfo(
    Type type,
    IEnumerable<RecordFieldInfo> fields,
    Func<object> getInstance,
    int? discriminator,
    int hashCode = 0,
    Func<object, IRecordAccessor>? getAccessor = null,
    bool isDropped = false) : ComplexTypeInfo(type, fields, getInstance, hashCode, getAccessor)
{
    public override int? Discriminator { get; } = discriminator;

    public override bool IsDropped { get; } = isDropped;
}
