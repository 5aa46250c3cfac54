namespace PvCommon.Inventories;

/// <summary>A key that stands for an item that is gone.</summary>
public sealed class Identifiable(Identity id) : IIdentifiable
{
    public Identity Id { get; } = id;
}
