namespace UIData;

/// <summary>Something that shows an element and is told of its new data. Without a property's name, all of it is new.</summary>
public interface IItemContainer
{
    void InvalidateData(object? oldItem, object? newItem, int index, string? propertyName);
}

/// <inheritdoc/>
public interface IItemContainer<in TItem> : IItemContainer
{
    void InvalidateData(TItem? oldItem, TItem newItem, int index, string? propertyName);
}
