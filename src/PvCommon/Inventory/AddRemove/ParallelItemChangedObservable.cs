namespace GeneratedCommon.Data;

/// <summary>The changes of several collections as one stream, which never ends by itself.</summary>
public readonly struct ParallelItemChangedObservable<TValue>(INotifyCollectionAddRemove<TValue>[] targets)
    : IObservable<AddRemoveEventArgs<TValue>>
{
    public IDisposable Subscribe(IObserver<AddRemoveEventArgs<TValue>> observer) => Subscribe(observer, false);

    /// <param name="observer">Hears every change.</param>
    /// <param name="invokeImmediately">Whether it first hears of the present values, as additions.</param>
    public ParallelSubscription Subscribe(IObserver<AddRemoveEventArgs<TValue>> observer, bool invokeImmediately) =>
        Subscribe((type, value) => observer.OnNext(new(type, value)), invokeImmediately);

    /// <inheritdoc cref="Subscribe(IObserver{AddRemoveEventArgs{TValue}}, bool)"/>
    public ParallelSubscription Subscribe(Action<ChangeType, TValue?> handler, bool invokeImmediately)
    {
        // A delegate of this subscription alone: disposing it twice must not remove another one of the same handler.
        Action<ChangeType, TValue?> own = (type, value) => handler(type, value);
        foreach (var target in targets)
        {
            target.ItemChanged += own;
        }

        foreach (var value in invokeImmediately ? targets.SelectMany(static target => target.Values) : [])
        {
            own(ChangeType.Add, value);
        }

        return new ParallelSubscription(targets, own);
    }

    public readonly struct ParallelSubscription(INotifyCollectionAddRemove<TValue>[] targets, Action<ChangeType, TValue?> handler)
        : IDisposable
    {
        public void Dispose()
        {
            foreach (var target in targets ?? [])
            {
                target.ItemChanged -= handler;
            }
        }
    }
}
