using System.Threading.Tasks.Sources;

namespace GeneratedCommon.Tasks;

/// <summary>Completes for its single waiter, on the cancelling thread, when the token is cancelled.</summary>
public class CancellationTokenValueTaskSource(CancellationToken ct) : IValueTaskSource
{
    private CancellationTokenRegistration _ctr;

    public ValueTaskSourceStatus GetStatus(short token)
    {
        _ctr.Dispose();
        _ctr = default;
        return ct.IsCancellationRequested ? ValueTaskSourceStatus.Succeeded : ValueTaskSourceStatus.Pending;
    }

    public void OnCompleted(Action<object?> continuation, object? state, short token, ValueTaskSourceOnCompletedFlags flags)
    {
        if (_ctr != default)
        {
            throw new InvalidOperationException("Another continuation was already registered.");
        }

        _ctr = ct.Register(continuation, state);
    }

    public void GetResult(short token)
    {
    }
}

/// <inheritdoc/>
public sealed class CancellationTokenValueTaskSource<T>(CancellationToken ct)
    : CancellationTokenValueTaskSource(ct), IValueTaskSource<T?>
{
    T? IValueTaskSource<T?>.GetResult(short token) => default;
}
