using System.Diagnostics.CodeAnalysis;
using System.Reactive.Disposables;
using PvCommon.Tasks;

namespace GeneratedCommon.Tasks;

/// <summary>
/// Waits once, from its construction on, for the first argument that gives a result. A cancelled token, or a stream that
/// completes before, gives the default value, or a cancellation if asked for.
/// </summary>
public abstract class FirstToTaskObservable<TArg, TResult> : AsyncOperation<TResult>, IObserver<TArg>
{
    private readonly CompositeDisposable _links = [];
    private readonly bool _throwOnCancel;

    protected FirstToTaskObservable(IObservable<TArg> observable, CancellationToken ct = default, bool throwOnCancel = false)
    {
        _throwOnCancel = throwOnCancel;
        TryOwnAndReset();
        _links.Add(observable.Subscribe(this));
        _links.Add(ct.Register(Cancel));
    }

    public void OnNext(TArg value)
    {
        TResult? result;
        try
        {
            if (!TryGetResult(value, out result))
            {
                return;
            }
        }
        catch (Exception exception)
        {
            OnError(exception);
            return;
        }

        if (TryEnd())
        {
            TrySetResult(result);
        }
    }

    public void OnError(Exception error)
    {
        if (TryEnd())
        {
            TrySetException(error);
        }
    }

    public void OnCompleted() => Cancel();

    /// <summary>Whether the argument ends the wait, and with what; an exception ends it too.</summary>
    protected abstract bool TryGetResult(TArg arg, [MaybeNullWhen(false)] out TResult result);

    protected virtual void Cancel()
    {
        if (!TryEnd())
        {
            return;
        }

        if (_throwOnCancel)
        {
            TrySetCanceled();
        }
        else
        {
            TrySetResult(default!);
        }
    }

    private bool TryEnd()
    {
        if (_links.IsDisposed)
        {
            return false;
        }

        _links.Dispose();
        return true;
    }
}

/// <summary>Waits for the first value itself.</summary>
public sealed class FirstToTaskObservable<T>(IObservable<T> observable, CancellationToken ct = default, bool throwOnCancel = false)
    : FirstToTaskObservable<T, T>(observable, ct, throwOnCancel)
{
    protected override bool TryGetResult(T arg, [MaybeNullWhen(false)] out T result)
    {
        result = arg;
        return true;
    }
}
