using System.Reactive.Disposables;
using GeneratedCommon.ApplicationModel;

namespace PvCommon;

/// <summary>
/// Streams whose subscriptions last until their owners end them. Those of Rx drop a subscriber that throws: a label that
/// failed once would never change again.
/// </summary>
public static class LastingStream
{
    public static IObservable<T> Create<T>(Func<IObserver<T>, IDisposable> subscribe) => new Stream<T>(subscribe);

    public static IObservable<T> Where<T>(this IObservable<T> source, Func<T, bool> predicate) =>
        Create<T>(observer => source.Subscribe(
            value =>
            {
                if (predicate(value))
                {
                    observer.OnNext(value);
                }
            },
            observer.OnError,
            observer.OnCompleted));

    public static IObservable<TResult> Select<T, TResult>(this IObservable<T> source, Func<T, TResult> selector) =>
        Create<TResult>(observer => source.Subscribe(value => observer.OnNext(selector(value)), observer.OnError, observer.OnCompleted));

    public static IObservable<T> Merge<T>(params IObservable<T>[] sources) =>
        Create<T>(observer => StableCompositeDisposable.Create(sources.Select(source => source.Subscribe(observer.OnNext, observer.OnError))));

    /// <summary>Each value after the first, with the one before it.</summary>
    public static IObservable<(T Previous, T Current)> Pairwise<T>(this IObservable<T> source) => Create<(T, T)>(observer =>
    {
        var (hasLast, last) = (false, default(T)!);
        return source.Subscribe(
            value =>
            {
                var (hasPrevious, previous) = (hasLast, last);
                (hasLast, last) = (true, value);
                if (hasPrevious)
                {
                    observer.OnNext((previous, value));
                }
            },
            observer.OnError,
            observer.OnCompleted);
    });

    /// <summary>Tells each new subscriber the value of that moment first.</summary>
    public static IObservable<T> StartWithCurrent<T>(this IObservable<T> changes, Func<T> getCurrent) => Create<T>(observer =>
    {
        var current = getCurrent();
        var subscription = changes.Subscribe(observer);
        Application.Current.Invoke(() => observer.OnNext(current));
        return subscription;
    });

    private sealed class Stream<T>(Func<IObserver<T>, IDisposable> subscribe) : IObservable<T>
    {
        public IDisposable Subscribe(IObserver<T> observer) => subscribe(observer);
    }
}
