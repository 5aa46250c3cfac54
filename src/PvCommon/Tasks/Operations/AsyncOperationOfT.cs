using System.Runtime.ExceptionServices;
using System.Threading.Tasks.Sources;

namespace PvCommon.Tasks;

/// <summary>
/// A source of value tasks that is used again and again without allocating. One use: own it, hand out its task, complete
/// it once; when the awaiting code has taken the result, it is free again. Continuations run on the completing thread.
/// </summary>
public class AsyncOperation<TResult> : IValueTaskSource<TResult>, IValueTaskSource
{
    private TResult? _result;
    private ExceptionDispatchInfo? _error;
    private Action<object?>? _continuation = AsyncOperation.s_availableSentinel;
    private object? _continuationState;
    private short _currentId;

    public ValueTask<TResult> Task => new(this, _currentId);

    public ValueTask VoidTask => new(this, _currentId);

    public bool IsCompleted => ReferenceEquals(Volatile.Read(ref _continuation), AsyncOperation.s_completedSentinel);

    /// <summary>Takes a free operation for a new use.</summary>
    public bool TryOwnAndReset()
    {
        var free = AsyncOperation.s_availableSentinel;
        if (!ReferenceEquals(Interlocked.CompareExchange(ref _continuation, null, free), free))
        {
            return false;
        }

        _continuationState = null;
        _result = default;
        _error = null;
        return true;
    }

    public bool TrySetResult(TResult item)
    {
        _result = item;
        return SignalCompletion();
    }

    public bool TrySetException(Exception exception)
    {
        _error = ExceptionDispatchInfo.Capture(exception);
        return SignalCompletion();
    }

    public bool TrySetCanceled(CancellationToken cancellationToken = default) =>
        TrySetException(new OperationCanceledException(cancellationToken));

    public ValueTaskSourceStatus GetStatus(short token)
    {
        RequireCurrent(token);
        return !IsCompleted ? ValueTaskSourceStatus.Pending
            : _error is null ? ValueTaskSourceStatus.Succeeded
            : _error.SourceException is OperationCanceledException ? ValueTaskSourceStatus.Canceled
            : ValueTaskSourceStatus.Faulted;
    }

    public void OnCompleted(Action<object?> continuation, object? state, short token, ValueTaskSourceOnCompletedFlags flags)
    {
        RequireCurrent(token);
        if (_continuationState is not null)
        {
            AsyncOperation.ThrowMultipleContinuations();
        }

        _continuationState = state;
        var former = Interlocked.CompareExchange(ref _continuation, continuation, null);
        if (former is null)
        {
            return;
        }

        AsyncOperation.Check(IsCompleted, "Expected IsCompleted");
        if (!ReferenceEquals(former, AsyncOperation.s_completedSentinel))
        {
            AsyncOperation.Check(!ReferenceEquals(former, AsyncOperation.s_availableSentinel), "Continuation was the available sentinel.");
            AsyncOperation.ThrowMultipleContinuations();
        }

        continuation(state);
    }

    /// <summary>Takes the result and frees the operation; the task that was handed out is used up.</summary>
    public virtual TResult GetResult(short token)
    {
        RequireCurrent(token);
        if (!IsCompleted)
        {
            AsyncOperation.ThrowIncompleteOperationException();
        }

        var error = _error;
        var result = _result;
        _currentId++;
        Volatile.Write(ref _continuation, AsyncOperation.s_availableSentinel);
        error?.Throw();
        return result!;
    }

    void IValueTaskSource.GetResult(short token) => GetResult(token);

    private bool SignalCompletion()
    {
        var waiting = Interlocked.Exchange(ref _continuation, AsyncOperation.s_completedSentinel);
        AsyncOperation.Check(!ReferenceEquals(waiting, AsyncOperation.s_completedSentinel), "The continuation was the completion sentinel.");
        AsyncOperation.Check(!ReferenceEquals(waiting, AsyncOperation.s_availableSentinel), "The continuation was the available sentinel.");
        waiting?.Invoke(_continuationState);
        return true;
    }

    private void RequireCurrent(short token)
    {
        if (token != _currentId)
        {
            AsyncOperation.ThrowIncorrectCurrentIdException();
        }
    }
}
