using System.Reactive.Disposables;
using System.Runtime.ExceptionServices;
using System.Threading.Channels;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using SystemAsync;

namespace PvCommon;

public static class ObservableExtensions
{
    public static IDisposable Subscribe<T>(this IObservable<T> observable, Action onNext) => observable.Subscribe(_ => onNext());

    public static void SubscribeUntil<T>(this IObservable<T> observable, CancellationToken ct, Action onNext) =>
        observable.SubscribeUntil(ct, _ => onNext());

    public static void SubscribeUntil<T>(this IObservable<T> observable, CancellationToken ct, Action<T> onNext)
    {
        // Leaves the token with the stream's end, or a long-lived token would collect ended subscriptions.
        var registration = new SingleAssignmentDisposable();
        var subscription = observable.Subscribe(
            onNext,
            error =>
            {
                registration.Dispose();
                ExceptionDispatchInfo.Throw(error);
            },
            registration.Dispose);
        registration.Disposable = ct.Register(subscription.Dispose);
    }

    /// <summary>
    /// Handles one item at a time, in the order of their arrival. A failed one is reported and the next one follows.
    /// </summary>
    public static IDisposable SubscribeSynchronously<T>(this IObservable<T> observable, AsyncAction<T> onNext)
    {
        var items = Channel.CreateUnbounded<T>();
        var cancellation = new CancellationDisposable();
        ProcessSynchronouslyAsync(items.Reader, onNext, cancellation.Token).FireAndForget();
        return new CompositeDisposable(observable.Subscribe(x => items.Writer.TryWrite(x)), cancellation);
    }

    /// <summary>Signals a stream whose value doesn't matter.</summary>
    public static void OnNext<T>(this IObserver<T> observer) => observer.OnNext(default!);

    private static async Task ProcessSynchronouslyAsync<T>(ChannelReader<T> items, AsyncAction<T> onNext, CancellationToken ct)
    {
        while (true)
        {
            // Unlike ReadAllAsync, gives out no waiting item after the cancellation.
            var item = await items.ReadAsync(ct);
            try
            {
                await onNext(item, ct);
            }
            catch (OperationCanceledException)
            {
                // Either only this item was given up, or the loop ends by itself.
            }
            catch (Exception exception)
            {
                Application.Current.ReportUnhandledException(exception);
            }
        }
    }
}
