namespace PvCommon.Inventories;

/// <summary>A change of an inventory or a single item: asked for and reported in the same form.</summary>
public interface IInventoryItemChangedArg<T>
{
    InventoryItemChangedAction Action { get; }

    /// <summary>The one item that is added, removed or updated.</summary>
    T? Item { get; }

    /// <summary>The key of a removal that names no item.</summary>
    Identity Id { get; }

    /// <summary>The items of a reset whose keys are new.</summary>
    IEnumerable<T>? NewItems { get; }

    /// <summary>The item that an update replaced, or the items that are gone after a reset.</summary>
    IEnumerable<T>? OldItems { get; }

    /// <summary>The whole content after a reset; none after a clear.</summary>
    IEnumerable<T>? AllItems { get; }
}
