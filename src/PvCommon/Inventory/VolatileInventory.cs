using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Passes changes on and keeps no items. As nothing is there to be updated, an update is told as an addition.</summary>
public sealed class VolatileInventory<T>(bool synchronized = true) : INotifyItemChanged<T>, IChangeable<T>
    where T : IIdentifiable
{
    private readonly ChangePublisher<T> _publisher = new(synchronized);

    public IObservable<IInventoryItemChangedArg<T>> Changed => _publisher;

    ActionDisposable IChangeable<T>.Change(IInventoryItemChangedArg<T> arg, bool deferred) =>
        _publisher.Publish(arg.Action == InventoryItemChangedAction.Update ? InventoryItemChangedArg.Add(arg.Item!) : arg, deferred);
}
