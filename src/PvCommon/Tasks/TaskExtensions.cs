using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;
using SystemAsync;

namespace GeneratedCommon.Tasks;

/// <summary>
/// Chains work after a task. <c>OnSuccess</c> lets a fault or cancellation pass, <c>Then</c> drops it, and
/// <c>ThenWithTask</c> reports it to <see cref="Application.UnhandledException"/>.
/// </summary>
public static class TaskExtensions
{
    public static async Task OnSuccess(this Task t, Action succesHandler)
    {
        await t;
        succesHandler();
    }

    public static async Task OnSuccess<T>(this Task<T> t, Action<T> succesHandler) => succesHandler(await t);

    public static async Task<T> OnSuccess<T>(this Task t, Func<T> succesHandler)
    {
        await t;
        return succesHandler();
    }

    public static async Task<U> OnSuccess<T, U>(this Task<T> t, Func<T, U> succesHandler) => succesHandler(await t);

    public static async Task OnSuccessWithTask(this Task t, Func<Task> succesHandler)
    {
        await t;
        await succesHandler();
    }

    public static async Task OnSuccessWithTask<T>(this Task<T> t, Func<T, Task> succesHandler) =>
        await succesHandler(await t);

    public static async Task<T> OnSuccessWithTask<T>(this Task t, Func<Task<T>> succesHandler)
    {
        await t;
        return await succesHandler();
    }

    public static async Task<U> OnSuccessWithTask<T, U>(this Task<T> t, Func<T, Task<U>> succesHandler) =>
        await succesHandler(await t);

    /// <summary>Shows a failure of the given type to the callback; it then passes through.</summary>
    public static async Task OnError<TEx>(this Task t, Action<TEx> a)
        where TEx : Exception
    {
        try
        {
            await t;
        }
        catch (TEx exception)
        {
            a(exception);
            throw;
        }
    }

    /// <inheritdoc cref="OnError{TEx}(Task, Action{TEx})"/>
    public static async Task<T> OnError<T, TEx>(this Task<T> t, Action<TEx> a)
        where TEx : Exception
    {
        await OnError((Task)t, a);
        return t.Result;
    }

    public static async Task Then(this Task task, Action<Task> continuation)
    {
        await Outcome(task);
        continuation(task);
    }

    public static async Task<U> Then<U>(this Task task, Func<Task, U> continuation)
    {
        await Outcome(task);
        return continuation(task);
    }

    [OverloadResolutionPriority(1)]
    public static async Task Then<T>(this Task<T> task, Action<Task<T>> continuation)
    {
        await Outcome(task);
        continuation(task);
    }

    [OverloadResolutionPriority(1)]
    public static async Task<U> Then<T, U>(this Task<T> task, Func<Task<T>, U> continuation)
    {
        await Outcome(task);
        return continuation(task);
    }

    public static async Task ThenWithTask(this Task task, Func<Task, Task> continuation)
    {
        await ReportedOutcome(task);
        await continuation(task);
    }

    [OverloadResolutionPriority(1)]
    public static async Task ThenWithTask<T>(this Task<T> task, Func<Task<T>, Task> continuation)
    {
        await ReportedOutcome(task);
        await continuation(task);
    }

    public static async Task<U> ThenWithTask<U>(this Task task, Func<Task, Task<U>> continuation)
    {
        await ReportedOutcome(task);
        return await continuation(task);
    }

    [OverloadResolutionPriority(1)]
    public static async Task<U> ThenWithTask<T, U>(this Task<T> task, Func<Task<T>, Task<U>> continuation)
    {
        await ReportedOutcome(task);
        return await continuation(task);
    }

    /// <summary>Keeps a fault and turns a cancellation into a normal end.</summary>
    public static async Task ThrowIfFaulted(this Task task)
    {
        try
        {
            await task;
        }
        catch when (task is { IsFaulted: false })
        {
        }
    }

    /// <summary>Throws the aggregate of the task's faults, if it has any by now.</summary>
    public static void ThrowIfException(this Task t)
    {
        if (t.Exception is { } exception)
        {
            throw exception;
        }
    }

    /// <inheritdoc cref="ThrowIfException(Task)"/>
    public static void ThrowIfException(this Task t, Func<Task, bool> check)
    {
        if (t.Exception is { } exception && check(t))
        {
            throw exception;
        }
    }

    /// <summary>Completes the source like the task, on the thread that completes the task.</summary>
    public static void PropagateTo<T>(this Task<T> task, TaskCompletionSource<T> tcs) =>
        task.ContinueWith(
            static (task, source) => task.TryPropagateTo((TaskCompletionSource<T>)source!),
            tcs,
            CancellationToken.None,
            TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default);

    /// <summary>Runs the actions one after another until one fails or the token is cancelled.</summary>
    public static async Task SequentialWhenAll(this IEnumerable<AsyncAction> tasks, CancellationToken ct)
    {
        foreach (var task in tasks)
        {
            await task(ct);
            ct.ThrowIfCancellationRequested();
        }
    }

    /// <summary>Calls back after success, and for a missing task; any other end is nobody's concern.</summary>
    public static async void FireNoThrow<T>(this Task<T>? task, Action<Task<T>?> onComplete)
    {
        if (task is not null)
        {
            await ((Task)task).NoThrow();
        }

        if (task is null or { IsCompletedSuccessfully: true })
        {
            onComplete(task);
        }
    }

    /// <summary>Passes a completed task's outcome on; its faults stay together in their aggregate.</summary>
    internal static void TryPropagateTo<T>(this Task<T> completed, TaskCompletionSource<T> tcs)
    {
        if (completed.IsCanceled)
        {
            tcs.TrySetCanceled();
        }
        else if (completed.Exception is { } exception)
        {
            tcs.TrySetException(exception);
        }
        else
        {
            tcs.TrySetResult(completed.Result);
        }
    }

    private static async Task<Exception?> Outcome(Task task)
    {
        try
        {
            await task;
            return null;
        }
        catch (Exception exception)
        {
            return exception;
        }
    }

    private static async Task ReportedOutcome(Task task)
    {
        if (await Outcome(task) is { } exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }
    }
}
