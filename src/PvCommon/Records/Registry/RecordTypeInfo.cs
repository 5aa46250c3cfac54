namespace GeneratedCommon.Reflection;

/// <summary>What serializers and copiers need to know about a type.</summary>
public abstract class RecordTypeInfo(Type type, int hashCode = 0)
{
    public Type Type { get; } = type;

    /// <summary>A fixed number for each record type.</summary>
    public int HashCode { get; } = hashCode;

    /// <summary>Whether values of the type are copied and compared as they stand.</summary>
    public virtual bool IsSimple => false;

    /// <summary>Whether the type is the abstract base of a family.</summary>
    public virtual bool IsBase => false;

    /// <summary>Whether the type is one kind of a family.</summary>
    public bool IsChild => Discriminator.HasValue;

    public virtual int? Discriminator => null;

    /// <summary>The kind with this number in the family; the description itself outside a family.</summary>
    public virtual RecordTypeInfo GetType(int discriminator) => this;

    public virtual object? GetInstance() => Activator.CreateInstance(Type);

    public virtual Array? GetArray(int length) => Array.CreateInstance(Type, length);

    public virtual IRecordAccessor? GetAccessor(object? instance) => null;
}
