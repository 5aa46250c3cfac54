using System.Threading.Tasks.Sources;

namespace PvCommon;

/// <summary>
/// A wait that the driver updates and that code awaits directly. It never fails, and it resumes the awaiting code inside
/// the update that ends it, whatever context that code asked for.
/// </summary>
internal abstract class Wait(CancellationToken longLivedCancellation, CancellationToken shortLivedCancellation)
    : IUpdatable, IValueTaskSource
{
    private static readonly object Completed = new();

    private Action<object?>? _continuation;
    private object? _state;

    public abstract bool IsDisposed { get; }

    protected bool IsCancelled => shortLivedCancellation.IsCancellationRequested || longLivedCancellation.IsCancellationRequested;

    public ValueTask ToTask() => new(this, 0);

    public abstract void Update();

    public virtual void Dispose()
    {
    }

    public ValueTaskSourceStatus GetStatus(short token) =>
        IsDisposed ? ValueTaskSourceStatus.Succeeded : ValueTaskSourceStatus.Pending;

    public void OnCompleted(Action<object?> continuation, object? state, short token, ValueTaskSourceOnCompletedFlags flags)
    {
        if (_state == Completed)
        {
            continuation(state);
            return;
        }

        if (_continuation is not null)
        {
            throw new InvalidOperationException("This wait is already awaited: await it once, or turn it into a task.");
        }

        _continuation = continuation;
        _state = state;
    }

    public void GetResult(short token)
    {
    }

    protected void CompleteTask()
    {
        var continuation = _continuation;
        var state = _state;
        _continuation = null;
        _state = Completed;
        continuation?.Invoke(state);
    }
}
