/*
 * Turns the property changes of one source into a stream of values. Each change goes through the
 * predicate; when it passes, the selector reads the value afresh from the source and the observer
 * gets it. Nothing is cached or compared, so equal values can follow each other.
 */
using System.ComponentModel;
using GeneratedCommon.ApplicationModel;

namespace GeneratedCommon.Data;

/// <summary>One value of a view model as a stream that never ends. An observer that throws is reported and stays subscribed.</summary>
public readonly struct BindableObservable<TValue>(
    INotifyPropertyChanged source, BindableObservablePredicate predicate, BindableObservableSelector<TValue> selector) : IObservable<TValue>
{
    private readonly BindableObservablePredicate _predicate = predicate ?? throw new ArgumentNullException(nameof(predicate));
    private readonly BindableObservableSelector<TValue> _selector = selector ?? throw new ArgumentNullException(nameof(selector));

    public TValue Value => Read(null);

    public PropertyChangedSubscription Subscribe(IObserver<TValue> observer, bool invokeImmediately = true) =>
        Subscribe(observer.OnNext, invokeImmediately);

    public PropertyChangedSubscription Subscribe(Action<TValue> onNext, bool invokeImmediately = true)
    {
        // Local functions and lambdas in a struct cannot capture this, so they capture a copy.
        var self = this;
        // The selector runs inside Invoke together with the observer, while the predicate below
        // runs outside it.
        void Tell(object? sender) => Application.Current.Invoke(() => onNext(self.Read(sender)));

        if (invokeImmediately)
        {
            Tell(null);
        }

        return source.Subscribe((sender, e) =>
        {
            if (self._predicate(sender, e))
            {
                Tell(sender);
            }
        });
    }

    /// <summary>
    /// Uses the default of the public overload, so the observer first gets the present value.
    /// </summary>
    IDisposable IObservable<TValue>.Subscribe(IObserver<TValue> observer) => Subscribe(observer);

    private TValue Read(object? sender) => _selector(source, sender);
}
