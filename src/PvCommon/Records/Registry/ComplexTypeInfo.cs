using System.Text;
using GeneratedCommon.Collections;
using GeneratedCommon.Text;

namespace GeneratedCommon.Reflection;

/// <summary>Describes a record: its fields in the order in which they are stored, and how to make an empty one.</summary>
public class ComplexTypeInfo(
    Type type,
    IEnumerable<RecordFieldInfo> fields,
    Func<object?> getInstance,
    int hashCode = 0,
    Func<object, IRecordAccessor>? getAccessor = null) : RecordTypeInfo(type, hashCode)
{
    /// <summary>How deep records may lie in each other. Damaged data and rings of records would go on without end.</summary>
    public const int MaxDepth = 64;

    private readonly RecordFieldInfo[] _fields = fields as RecordFieldInfo[] ?? [.. fields];

    /// <summary>Built on first use, because most records never meet a text format.</summary>
    private CompactDictionary<byte[], RecordFieldInfo, FarmHashEqualityComparer> _fieldKeyTable;

    public IEnumerable<RecordFieldInfo> Fields => _fields;

    public ReadOnlySpan<RecordFieldInfo> SpanFields => _fields;

    private CompactDictionary<byte[], RecordFieldInfo, FarmHashEqualityComparer> FieldKeyTable => _fieldKeyTable.IsNull
        ? _fieldKeyTable = new(_fields.Select(info => KeyValuePair.Create(Encoding.UTF8.GetBytes(info.Key), info)))
        : _fieldKeyTable;

    /// <summary>Whether readers throw records of this type away.</summary>
    public virtual bool IsDropped => false;

    /// <summary>The field with this key, if there is one.</summary>
    public RecordFieldInfo? GetField(string key) =>
        FieldKeyTable.TryGet<string, FarmHashStringEqualityComparer>(key, out var field) ? field : null;

    /// <inheritdoc cref="GetField(string)"/>
    public RecordFieldInfo? GetField(ArraySegment<byte> key) =>
        FieldKeyTable.TryGet<ArraySegment<byte>, FarmHashAsymmetricEqualityComparer>(key, out var field) ? field : null;

    public override ComplexTypeInfo GetType(int discriminator) => this;

    public override object? GetInstance() => getInstance();

    /// <summary>Refuses to write what no reader would accept.</summary>
    internal void CheckDepth(int depth)
    {
        if (depth > MaxDepth)
        {
            throw new InvalidOperationException($"A {Type.Name} lies more than {MaxDepth} records deep. Do the records hold each other in a ring?");
        }
    }

    public override IRecordAccessor? GetAccessor(object? instance) => instance switch
    {
        null => null,
        _ when getAccessor is not null => getAccessor(instance),
        _ => (IRecordAccessor)instance,
    };
}
