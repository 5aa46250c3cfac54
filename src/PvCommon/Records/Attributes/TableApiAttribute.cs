namespace GeneratedCommon;

/// <summary>Gives a partial API class one endpoint for each table of a repository.</summary>
/// <remarks>
/// For <c>ItemMaster</c> are generated: the records <c>GetItemMastersRequest</c> and <c>GetItemMastersResponse</c>,
/// <c>GetItemMastersAsync</c> in the class, in <c>IMasterApi</c> and in its extensions, and <c>RegisterGetItemMastersMock</c>.
/// The class brings <c>Post</c> and <c>RegisterMock</c>, its namespace the record <c>GetMastersOption</c>.
/// </remarks>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableApiAttribute(Type repository) : Attribute
{
    public Type Repository { get; } = repository;
}
