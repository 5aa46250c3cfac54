using GeneratedCommon.Serialization;

namespace GeneratedCommon.Reflection;

/// <summary>Describes the abstract base of a family of records, whose kinds are told apart by a number.</summary>
public sealed class MergedBaseTypeInfo(
    Type type,
    IEnumerable<RecordFieldInfo> fields,
    IEnumerable<Type> children,
    int hashCode = 0,
    Func<object, IRecordAccessor>? getAccessor = null) : ComplexTypeInfo(type, fields, () => null, hashCode, getAccessor)
{
    private readonly Type[] _childTypes = [.. children];
    private ComplexTypeInfo[]? _children;
    private Dictionary<int, ComplexTypeInfo>? _childrenTable;

    public override bool IsBase => true;

    /// <summary>The kinds in the family's order, looked up on first use because each registers itself.</summary>
    public IReadOnlyList<ComplexTypeInfo> Children => _children ??= [.. _childTypes.Select(child => (ComplexTypeInfo)TypeRepository.Get(child))];

    /// <summary>The fields of every kind, kind by kind.</summary>
    public IEnumerable<RecordFieldInfo> AllFields => Children.SelectMany(child => child.Fields);

    public override ComplexTypeInfo GetType(int discriminator)
    {
        _childrenTable ??= Children.ToDictionary(child => child.Discriminator!.Value);
        return _childrenTable.TryGetValue(discriminator, out var child)
            ? child
            : throw new NewerDataException($"The data hold a {Type.Name} of the kind {discriminator}, which this version doesn't know. Use a newer version.");
    }
}
