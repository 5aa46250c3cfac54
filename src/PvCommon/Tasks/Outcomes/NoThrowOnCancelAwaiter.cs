using System.Runtime.CompilerServices;

namespace SystemAsync.CompilerServices;

public readonly struct NoThrowOnCancelAwaiter : ICriticalNotifyCompletion
{
    private readonly Task _t;
    private readonly bool _continueOnCapturedContext;

    internal NoThrowOnCancelAwaiter(Task t, bool continueOnCapturedContext)
    {
        _t = t;
        _continueOnCapturedContext = continueOnCapturedContext;
    }

    public bool IsCompleted => _t.IsCompleted;

    public NoThrowOnCancelAwaiter GetAwaiter() => this;

    public void UnsafeOnCompleted(Action continuation) =>
        _t.ConfigureAwait(_continueOnCapturedContext).GetAwaiter().UnsafeOnCompleted(continuation);

    public void OnCompleted(Action continuation) =>
        _t.ConfigureAwait(_continueOnCapturedContext).GetAwaiter().OnCompleted(continuation);

    public ResultOrCancel GetResult() => ResultOrCancel.FromTask(_t);
}
