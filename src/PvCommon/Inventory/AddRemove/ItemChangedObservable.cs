namespace GeneratedCommon.Data;

/// <summary>The changes of one collection as a stream, which never ends by itself.</summary>
public readonly struct ItemChangedObservable<TValue>(INotifyCollectionAddRemove<TValue> target) : IObservable<AddRemoveEventArgs<TValue>>
{
    public IDisposable Subscribe(IObserver<AddRemoveEventArgs<TValue>> observer) => Subscribe(observer, false);

    /// <param name="observer">Hears every change.</param>
    /// <param name="invokeImmediately">Whether it first hears of the present values, as additions.</param>
    public Subscription Subscribe(IObserver<AddRemoveEventArgs<TValue>> observer, bool invokeImmediately) =>
        Subscribe((type, value) => observer.OnNext(new(type, value)), invokeImmediately);

    /// <inheritdoc cref="Subscribe(IObserver{AddRemoveEventArgs{TValue}}, bool)"/>
    public Subscription Subscribe(Action<ChangeType, TValue?> handler, bool invokeImmediately) =>
        new(new ParallelItemChangedObservable<TValue>([target]).Subscribe(handler, invokeImmediately));

    public readonly struct Subscription(ParallelItemChangedObservable<TValue>.ParallelSubscription subscription) : IDisposable
    {
        public void Dispose() => subscription.Dispose();
    }
}
