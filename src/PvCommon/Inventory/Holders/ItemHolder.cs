using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>One observable value, changed only by change arguments. Holding its type's default value, it counts as empty.</summary>
public sealed class ItemHolder<T> : INotifyItemChangedItem<T>, IChangeable<T>
{
    private readonly ChangePublisher<T> _publisher;
    private IEqualityComparer<T>? _updateChecker;

    /// <param name="synchronized">Whether observers hear of changes on the constructing thread.</param>
    public ItemHolder(bool synchronized) => _publisher = new ChangePublisher<T>(synchronized);

    public ItemHolder(T item, bool synchronized)
        : this(synchronized) => Item = item;

    public T? Item { get; private set; }

    public IObservable<IInventoryItemChangedArg<T>> Changed => _publisher;

    private bool IsEmpty => EqualityComparer<T>.Default.Equals(Item, default);

    /// <summary>Updates that the comparer finds equal to the present value are ignored.</summary>
    public void SetUpdateChecker(IEqualityComparer<T>? checker) => _updateChecker = checker;

    public ActionDisposable Change(IInventoryItemChangedArg<T> arg, bool deferred)
    {
        var old = Item;
        IInventoryItemChangedArg<T>? applied;
        T? item;
        switch (arg.Action)
        {
            case InventoryItemChangedAction.Add:
                (item, applied) = (arg.Item, IsEmpty ? arg : null);
                break;
            case InventoryItemChangedAction.Remove:
                (item, applied) = (default, IsEmpty ? null : InventoryItemChangedArg.Remove(old!));
                break;
            case InventoryItemChangedAction.Update:
                item = arg.Item;
                applied = _updateChecker?.Equals(item, old) == true ? null : InventoryItemChangedArg.Update(item!, old!);
                break;
            case InventoryItemChangedAction.Reset:
                item = arg.AllItems is { } items ? items.FirstOrDefault() : default;
                applied = DescribeReset(item, old);
                break;
            default:
                throw new ArgumentException("Invalid arg.Action");
        }

        if (applied is null)
        {
            return ActionDisposable.Null;
        }

        Item = item;
        return _publisher.Publish(applied, deferred);
    }

    /// <summary>Observers of a single value never hear of a reset, only of what it means for the value.</summary>
    private static InventoryItemChangedArg<T>? DescribeReset(T? item, T? old) => (item, old) switch
    {
        (not null, not null) => InventoryItemChangedArg.Update(item),
        (not null, null) => InventoryItemChangedArg.Add(item),
        (null, not null) => InventoryItemChangedArg.Remove(old),
        _ => null,
    };
}
