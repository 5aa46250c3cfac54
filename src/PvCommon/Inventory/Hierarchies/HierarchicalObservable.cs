using GeneratedCommon.ApplicationModel;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>One part of a bindable, read anew at every change at, above or below its path. An observer that throws is reported and stays.</summary>
public readonly struct HierarchicalObservable<TThis, TValue>(Indexes index, TThis source, Func<TThis, TValue> selector) : IObservable<TValue>
    where TThis : HierarchicalBindableBase<TThis>
{
    private readonly Func<TThis, TValue> _selector = selector ?? throw new ArgumentNullException(nameof(selector));

    public TValue Value => _selector(source);

    public HierarchicalBindableBase<TThis>.Subscription Subscribe(IObserver<TValue> observer, bool invokeImmediately) => Subscribe(observer.OnNext, invokeImmediately);

    public HierarchicalBindableBase<TThis>.Subscription Subscribe(Action<TValue> onNext, bool invokeImmediately) =>
        Subscribe((value, _) => onNext(value), invokeImmediately);

    /// <summary>Also tells the path of the change; at once, that is the part's own.</summary>
    public HierarchicalBindableBase<TThis>.Subscription Subscribe(Action<TValue, Indexes> onNext, bool invokeImmediately)
    {
        var (self, own) = (this, index);
        if (invokeImmediately)
        {
            Tell(source, own);
        }

        return source.Subscribe(Tell, invokeImmediately: false);

        void Tell(TThis sender, Indexes path)
        {
            if (own.Match(path))
            {
                Application.Current.Invoke(() => onNext(self.Value, path));
            }
        }
    }

    IDisposable IObservable<TValue>.Subscribe(IObserver<TValue> observer) => Subscribe(observer, invokeImmediately: true);
}
