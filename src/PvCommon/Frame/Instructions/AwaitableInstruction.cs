/*
 * Lets work that is driven by updates be awaited. Complete and SetException record their outcome
 * and then call Dispose, while Cancel calls it with nothing recorded. Dispose settles the state
 * from that and resumes whoever waits through the awaiter.
 */
using System.Runtime.ExceptionServices;

namespace PvCommon.Updatables;

/// <summary>
/// An instruction that finishes once: completed, cancelled or faulted. Finishing disposes it, and disposing cancels it.
/// Whoever awaits it goes on inside the call that finishes it.
/// </summary>
public abstract partial class AwaitableInstruction(CancellationToken ct = default) : ContinualInstruction
{
    private Action? _continuation;

    public bool IsCompleted { get; private set; }

    public bool IsCanceled { get; private set; }

    public bool IsFaulted => Exception != null;

    public Exception? Exception { get; private set; }

    public AwaitableInstructionAwaiter GetAwaiter() => new(this);

    public override void Update(in UpdateTime time)
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        // The token is only polled here, so its cancellation takes effect at the next update.
        if (ct.IsCancellationRequested)
        {
            Cancel();
        }
    }

    public void Cancel()
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        Dispose();
    }

    /// <summary>Without an exception, it cancels.</summary>
    public void SetException(Exception? exception)
    {
        Exception = exception;
        Dispose();
    }

    public override void Dispose()
    {
        if (IsDisposed)
        {
            return;
        }

        // Marked first, so that a continuation which disposes again returns above. The next line
        // still reads the old IsCompleted: true after Complete, so not cancelled; false after a
        // bare Dispose without an exception, so cancelled.
        base.Dispose();
        (IsCanceled, IsCompleted) = (!IsCompleted && !IsFaulted, true);
        Interlocked.Exchange(ref _continuation, null)?.Invoke();
    }

    internal void SetContinutionForAwait(Action continuation)
    {
        ArgumentNullException.ThrowIfNull(continuation);
        // Once finished, Dispose won't call a continuation any more, so it has to run here.
        if (IsCompleted)
        {
            continuation();
        }
        else
        {
            _continuation += continuation;
        }
    }

    internal void ThrowIfFaulted()
    {
        if (Exception != null)
        {
            ExceptionDispatchInfo.Throw(Exception);
        }
    }

    protected virtual void Complete()
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        IsCompleted = true;
        Dispose();
    }
}
