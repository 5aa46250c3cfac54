namespace GeneratedCommon;

/// <summary>Lists the record types whose tables a partial repository opens, in the order in which they are loaded.</summary>
/// <remarks>
/// For <c>ItemMaster</c> are generated: the table <c>Item</c>, its rows <c>Items</c>, and <c>GetItem</c>, which finds a row
/// by its key.
/// </remarks>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TablesAttribute(params Type[] recordTypes) : Attribute
{
    public Type[] RecordTypes { get; } = recordTypes;
}
