namespace PvCommon;

/// <summary>
/// Streams whose subscriptions last until their owners end them. Those of Rx drop a subscriber that throws: a label that
/// failed once would never change again.
/// </summary>
internal static class LastingStream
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

    private sealed class Stream<T>(Func<IObserver<T>, IDisposable> subscribe) : IObservable<T>
    {
        public IDisposable Subscribe(IObserver<T> observer) => subscribe(observer);
    }
}
