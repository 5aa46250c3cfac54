namespace GeneratedCommon;

/// <summary>Names the repository in which the assembly's dependent records look things up.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class RecordRepositoryAttribute(Type type) : Attribute
{
    public Type Type { get; } = type;
}
