namespace PvCommon.Inventories;

/// <summary>A value that is read anew whenever a signal says that it changed.</summary>
public sealed class SimpleItemHolder<T>(Func<T> getValue, IObservable<Null?> changed) : INotifyItemChangedItem<T>
{
    public T Item => getValue();

    public IObservable<IInventoryItemChangedArg<T>> Changed => changed.Select(_ => InventoryItemChangedArg.Update(getValue()));
}
