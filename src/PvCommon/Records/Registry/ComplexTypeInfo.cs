namespace GeneratedCommon.Reflection;

/// <summary>Describes a record: its fields in the order in which they are stored, and how to make an empty one.</summary>
public class ComplexTypeInfo(
    Type type,
    IEnumerable<RecordFieldInfo> fields,
    Func<object?> getInstance,
    int hashCode = 0,
    Func<object, IRecordAccessor>? getAccessor = null) : RecordTypeInfo(type, hashCode)
{
    private readonly RecordFieldInfo[] _fields = fields as RecordFieldInfo[] ?? [.. fields];

    public IEnumerable<RecordFieldInfo> Fields => _fields;

    public ReadOnlySpan<RecordFieldInfo> SpanFields => _fields;

    /// <summary>Whether readers throw records of this type away.</summary>
    public virtual bool IsDropped => false;

    public override ComplexTypeInfo GetType(int discriminator) => this;

    public override object? GetInstance() => getInstance();

    public override IRecordAccessor? GetAccessor(object? instance) => instance switch
    {
        null => null,
        _ when getAccessor is not null => getAccessor(instance),
        _ => (IRecordAccessor)instance,
    };
}
