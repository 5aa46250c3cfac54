using GeneratedCommon;

namespace PvCommon.Inventories;

[Fast]
public enum InventoryItemChangedAction : byte
{
    Add = 0,
    Remove = 1,

    /// <summary>An item is replaced by a newer one with the same key.</summary>
    Update = 2,

    /// <summary>Everything is replaced.</summary>
    Reset = 3,
}
