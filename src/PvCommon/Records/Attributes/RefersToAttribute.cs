namespace GeneratedCommon;

/// <summary>Says that a stored number, or each of several, is the key of another record. The content builder checks that the record exists.</summary>
/// <remarks>
/// A dependent record gets a property that finds the row in the repository. It is called as the row's type, such as
/// <c>ItemMaster</c>, or <c>ItemMasters</c> for several.
/// </remarks>
[AttributeUsage(AttributeTargets.Property, Inherited = false)]
public sealed class RefersToAttribute(Type recordType) : Attribute
{
    public Type RecordType { get; } = recordType;

    /// <summary>Another name for that property.</summary>
    public string? As { get; set; }
}
