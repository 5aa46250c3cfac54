using System.Reactive.Disposables;

namespace GeneratedCommon.Tasks;

/// <summary>One-way links between tokens and sources, and tokens seen as tasks.</summary>
public static partial class CancellationExtensions
{
    /// <summary>Cancels the target with the token, never the other way; a cancelled target leaves nothing on the token.</summary>
    public static void PropagateTo(this CancellationToken token, CancellationTokenSource target)
    {
        if (token == CancellationToken.None)
        {
            return;
        }

        var registration = token.Register(static source => CancelUnlessDisposed((CancellationTokenSource)source!), target);
        target.Token.Register(() => registration.Unregister());
    }

    /// <summary>Disposes the target when the token is cancelled.</summary>
    public static void PropagateTo<T>(this CancellationToken token, T target)
        where T : IDisposable
    {
        if (token != CancellationToken.None)
        {
            token.Register(static disposable => ((IDisposable)disposable!).Dispose(), target);
        }
    }

    /// <summary>A source that the token cancels, and whose own cancellation the token never sees.</summary>
    public static CancellationTokenSource ToCancellationTokenSourceOneWay(this CancellationToken token)
    {
        var source = new CancellationTokenSource();
        token.PropagateTo(source);
        return source;
    }

    /// <inheritdoc cref="ToCancellationTokenSourceOneWay(CancellationToken)"/>
    public static CancellationTokenSource ToCancellationTokenSourceOneWay(this IEnumerable<CancellationToken> tokens)
    {
        var source = new CancellationTokenSource();
        foreach (var token in tokens)
        {
            token.PropagateTo(source);
        }

        return source;
    }

    public static CancellationTokenSource Merge(this CancellationToken token, CancellationToken other) =>
        new[] { token, other }.ToCancellationTokenSourceOneWay();

    /// <summary>Completes successfully when the token is cancelled.</summary>
    public static Task ToTask(this CancellationToken token) =>
        token.IsCancellationRequested ? Task.CompletedTask : token.ToTask<object>();

    /// <inheritdoc cref="ToTask(CancellationToken)"/>
    public static Task<T?> ToTask<T>(this CancellationToken token)
    {
        var cancelled = new TaskCompletionSource<T?>();
        token.Register(static source => ((TaskCompletionSource<T?>)source!).TrySetResult(default), cancelled);
        return cancelled.Task;
    }

    /// <summary>Ends cancelled when the token is.</summary>
    public static Task ToTaskWithCanceled(this CancellationToken token) => token.ToTaskWithCanceled<object>();

    /// <inheritdoc cref="ToTaskWithCanceled(CancellationToken)"/>
    public static Task<T> ToTaskWithCanceled<T>(this CancellationToken token)
    {
        var cancelled = new TaskCompletionSource<T>();
        token.Register(cancelled);
        return cancelled.Task;
    }

    public static void CancelAndDispose(this CancellationTokenSource source)
    {
        source.Cancel();
        source.Dispose();
    }

    public static Canceler ToCanceler(this CancellationTokenSource? source) => new(source);

    /// <summary>Cancels the completion source with the token, until the result is disposed.</summary>
    public static IDisposable Register<T>(this CancellationToken token, TaskCompletionSource<T>? source) =>
        source is null || token == CancellationToken.None
            ? Disposable.Empty
            : token.Register(static (state, ct) => ((TaskCompletionSource<T>)state!).TrySetCanceled(ct), source);

    private static void CancelUnlessDisposed(CancellationTokenSource source)
    {
        try
        {
            source.Cancel();
        }
        catch (ObjectDisposedException)
        {
            // Its owner has finished; that must not fail whoever cancels the token it came from.
        }
    }
}
