namespace PvCommon.Inventories;

/// <summary>Passes on the changes whose item a predicate accepts, and of a reset only the accepted items.</summary>
public sealed class FilteredItem<T>(INotifyItemChanged<T> source, Func<T, bool> predicate) : INotifyItemChanged<T>
    where T : IIdentifiable
{
    public IObservable<IInventoryItemChangedArg<T>> Changed => source.Changed.Where(Passes).Select(Restrict);

    // A removal by key has no item to judge, and may concern the observer.
    private bool Passes(IInventoryItemChangedArg<T> arg) =>
        arg.Action == InventoryItemChangedAction.Reset
            ? (arg.AllItems ?? []).Concat(arg.OldItems ?? []).Any(predicate)
            : arg.Id.HasValue || predicate(arg.Item!);

    private IInventoryItemChangedArg<T> Restrict(IInventoryItemChangedArg<T> arg) =>
        arg.Action == InventoryItemChangedAction.Reset
            ? InventoryItemChangedArg.Reset(Accepted(arg.AllItems), Accepted(arg.NewItems), Accepted(arg.OldItems))
            : arg;

    private T[]? Accepted(IEnumerable<T>? items) => items?.Where(predicate).ToArray();
}
