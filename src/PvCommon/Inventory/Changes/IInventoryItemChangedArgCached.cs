namespace PvCommon.Inventories;

/// <summary>A change that finds its items by key itself.</summary>
public interface IInventoryItemChangedArgCached<T> : IInventoryItemChangedArg<T>
    where T : IIdentifiable
{
    T? GetNewItem(Identity id);

    T? GetOldItem(Identity id);
}
