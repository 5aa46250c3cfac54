namespace PvCommon.Inventories.Bindings;

/// <summary>Something that shows an item and is told of its new data. Without a property's name, all of it is new.</summary>
public interface IItemContainer
{
    void InvalidateData(IIdentifiable newItem, string? propertyName);
}

/// <inheritdoc/>
public interface IItemContainer<in TItem> : IItemContainer
{
    void InvalidateData(TItem newItem, string? propertyName);
}
