namespace PvCommon.Generator;

/// <summary>A stored property, as the generated code needs it.</summary>
/// <param name="Name">The property.</param>
/// <param name="Key">Its name in text formats.</param>
/// <param name="Type">Its declared type.</param>
/// <param name="RuntimeType">The type as <c>typeof</c> takes it: without the mark of a reference that may be null.</param>
/// <param name="ToNumber">The expression that makes a number of it; null where it doesn't travel as one.</param>
/// <param name="FromNumber">The casts that turn a number back into its type.</param>
/// <param name="Pack">The call that writes its value, once that isn't null.</param>
/// <param name="Unpack">The expression that reads its value.</param>
/// <param name="CanBeEmpty">Whether it can hold nothing.</param>
/// <param name="IsArrayRequired">Whether text formats keep it when it is an empty array.</param>
/// <param name="RefersTo">The record type whose key it holds.</param>
/// <param name="Row">The property that finds this record.</param>
/// <param name="IsDependent">Whether it can hold records that want the repository.</param>
internal sealed record FieldModel(
    string Name,
    string Key,
    string Type,
    string RuntimeType,
    string? ToNumber,
    string? FromNumber,
    string Pack,
    string Unpack,
    bool CanBeEmpty,
    bool IsArrayRequired,
    string? RefersTo,
    string? Row,
    bool IsDependent)
{
    public bool IsNumber => ToNumber is not null;

    public string Parameter => Names.ToParameter(Name);
}
