using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace GeneratedCommon.Tasks;

/// <summary>Turns a stream into something to await.</summary>
public static partial class TaskRxInterop
{
    /// <summary>
    /// The last value when the stream completes, the default when none came. A cancellation gives the default too when it
    /// shall not throw; a token that is already cancelled always fails.
    /// </summary>
    public static Task<T?> ToTask<T>(
        this IObservable<T> source, CancellationToken ct = default, bool noThrowOnCanceled = false)
    {
        if (ct.IsCancellationRequested)
        {
            return Task.FromException<T?>(new TaskCanceledException());
        }

        var end = new TaskCompletionSource<T?>();
        var links = new CompositeDisposable();
        T? last = default;
        links.Add(source.Subscribe(
            value => last = value,
            exception =>
            {
                links.Dispose();
                end.TrySetException(exception);
            },
            () =>
            {
                links.Dispose();
                end.TrySetResult(last);
            }));
        links.Add(ct.Register(() =>
        {
            links.Dispose();
            if (noThrowOnCanceled)
            {
                end.TrySetResult(default);
            }
            else
            {
                end.TrySetCanceled();
            }
        }));
        return end.Task;
    }

    /// <summary>The first value. A stream that completes without one cancels the task.</summary>
    /// <remarks>With <paramref name="noThrowOnCanceled"/>, a later cancellation gives the default value.</remarks>
    public static async Task<T> ToFirstTask<T>(
        this IObservable<T> source, CancellationToken ct = default, bool noThrowOnCanceled = false)
    {
        var first = await source.Materialize().Take(1).ToTask(ct, noThrowOnCanceled);
        if (first is { Kind: NotificationKind.OnCompleted })
        {
            throw new TaskCanceledException(
                "An observable created by FirstAsync is disposed before any item is populated in the sequence");
        }

        return first is null ? default! : first.Value;
    }

    /// <summary>A token that the stream's first value cancels, as does the given token.</summary>
    public static SubscribedCancellationToken ToCancellationToken<T>(this IObservable<T> source, CancellationToken ct = default)
    {
        var cancellation = ct.ToCancellationTokenSourceOneWay();
        return new SubscribedCancellationToken(source.Subscribe(_ => cancellation.Cancel()), cancellation);
    }
}
