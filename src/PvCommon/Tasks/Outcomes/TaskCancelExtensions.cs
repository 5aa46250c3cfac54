using SystemAsync.CompilerServices;

namespace SystemAsync;

/// <summary>Awaits a task and receives its failure or cancellation as a value.</summary>
public static class TaskCancelExtensions
{
    /// <summary>A cancelled task looks like one that ran to completion.</summary>
    public static NoThrowAwaiter NoThrow(this Task t, bool continueOnCapturedContext = true) =>
        new(t, continueOnCapturedContext);

    /// <summary>A cancelled task has no result to give, so its cancellation is still thrown.</summary>
    public static NoThrowAwaiter<TResult> NoThrow<TResult>(this Task<TResult> t, bool continueOnCapturedContext = true) =>
        new(t, continueOnCapturedContext);

    /// <summary>Throws every fault that holds no cancellation.</summary>
    public static NoThrowOnCancelAwaiter NoThrowOnCancel(this Task t, bool continueOnCapturedContext = true) =>
        new(t, continueOnCapturedContext);
}
