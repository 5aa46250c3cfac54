using System.Runtime.CompilerServices;

namespace SystemAsync.CompilerServices;

public readonly struct NoThrowAwaiter(Task task, bool continueOnCapturedContext) : ICriticalNotifyCompletion
{
    public bool IsCompleted => task.IsCompleted;

    public NoThrowAwaiter GetAwaiter() => this;

    public void UnsafeOnCompleted(Action continuation) =>
        task.ConfigureAwait(continueOnCapturedContext).GetAwaiter().UnsafeOnCompleted(continuation);

    public void OnCompleted(Action continuation) =>
        task.ConfigureAwait(continueOnCapturedContext).GetAwaiter().OnCompleted(continuation);

    public ResultOrException GetResult() => ResultOrException.FromTask(task);
}

public readonly struct NoThrowAwaiter<TResult>(Task<TResult> task, bool continueOnCapturedContext)
    : ICriticalNotifyCompletion
{
    public bool IsCompleted => task.IsCompleted;

    public NoThrowAwaiter<TResult> GetAwaiter() => this;

    public void UnsafeOnCompleted(Action continuation) =>
        task.ConfigureAwait(continueOnCapturedContext).GetAwaiter().UnsafeOnCompleted(continuation);

    public void OnCompleted(Action continuation) =>
        task.ConfigureAwait(continueOnCapturedContext).GetAwaiter().OnCompleted(continuation);

    public ResultOrException<TResult> GetResult() => ResultOrException.FromTask(task);
}
