namespace GeneratedCommon.Reflection;

/// <summary>Describes the type that has no values but null; formats write nothing for it.</summary>
public sealed class EmptyTypeInfo : RecordTypeInfo
{
    public static readonly EmptyTypeInfo Instance = new();

    private EmptyTypeInfo()
        : base(typeof(Null))
    {
    }

    public override object? GetInstance() => null;

    public override Array? GetArray(int length) => null;
}
