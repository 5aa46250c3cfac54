namespace PvCommon.Inventories;

/// <summary>A key that stands for an item that is gone.</summary>
public sealed class Identifiable(Identity id = default) : IIdentifiable
{
    public Identity Id { get; set; } = id;
}
