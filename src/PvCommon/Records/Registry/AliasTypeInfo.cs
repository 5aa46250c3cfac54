using System.Reflection;

namespace GeneratedCommon.Reflection;

/// <summary>Describes a type that is stored as the value it wraps.</summary>
public sealed class AliasTypeInfo : RecordTypeInfo
{
    private readonly ConstructorInvoker _wrap;

    public AliasTypeInfo(Type type, RecordTypeInfo originalType)
        : base(type)
    {
        OriginalType = originalType;
        var constructor = type.GetConstructor([originalType.Type])
            ?? throw new ArgumentException($"{type} needs a public constructor that takes the {originalType.Type} it wraps.");
        _wrap = ConstructorInvoker.Create(constructor);
    }

    public RecordTypeInfo OriginalType { get; }

    public object GetAlias(object? value) => _wrap.Invoke(value);

    /// <summary>The alias of a value that was read; null where there is nothing to wrap. An empty alias of text wraps null.</summary>
    internal object? Wrap(object? value) => value is null && OriginalType.Type.IsValueType ? null : GetAlias(value);

    public override IRecordAccessor? GetAccessor(object? instance) => OriginalType.GetAccessor((instance as ITypeAlias)?.Value);
}
