using GeneratedCommon.CommonTypes;
using PvCommon.Inventories;

namespace GeneratedCommon.Perf.Serialization;

/// <inheritdoc/>
/// <typeparam name="TThis">The class that derives from this one.</typeparam>
public abstract class HierarchicalBindableBase<TThis> : HierarchicalBindableBase
    where TThis : HierarchicalBindableBase<TThis>
{
    public event Action<TThis, Indexes>? Changed;

    public TThis This => (TThis)this;

    public override void Change(Indexes i) => Changed?.Invoke(This, i);

    /// <param name="handler">Hears every change.</param>
    /// <param name="invokeImmediately">Whether it hears at once that the whole has changed.</param>
    public Subscription Subscribe(Action<TThis, Indexes> handler, bool invokeImmediately)
    {
        if (invokeImmediately)
        {
            handler(This, Indexes.Empty);
        }

        Changed += handler;
        return new Subscription(This, handler);
    }

    public HierarchicalObservable<TThis, TValue> GetObservable<TValue>(Indexes index, Func<TThis, TValue> selector) => new(index, This, selector);

    /// <inheritdoc cref="HierarchicalInventory{TThis, TValue}.HierarchicalInventory(Indexes, TThis, Func{TThis, Map{int, TValue}}, int)"/>
    public HierarchicalInventory<TThis, TValue> GetInventory<TValue>(Indexes index, Func<TThis, Map<int, TValue>?> mapSelector, int rank)
        where TValue : IIdentifiable => new(index, This, mapSelector, rank);

    public readonly struct Subscription(TThis? source, Action<TThis, Indexes>? handler) : IDisposable
    {
        public void Dispose()
        {
            if (source is not null)
            {
                source.Changed -= handler;
            }
        }
    }
}
