using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;

namespace GeneratedCommon.Tasks;

/// <summary>Starts work that nobody awaits; its failure goes to <see cref="Application.UnhandledException"/>.</summary>
public static class TaskApplicationExtensions
{
    private static readonly Action<Task> CheckException = static task =>
    {
        if (task.Exception is { } exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }
    };

    /// <summary>Reports a fault, never a cancellation, on the thread that completes the task.</summary>
    public static void FireAndForget(this Task? task) =>
        task?.ContinueWith(
            CheckException,
            CancellationToken.None,
            TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default);

    /// <summary>Reports whatever the wait raises, cancellations included.</summary>
    public static async void FireAndForget(this ValueTask task)
    {
        try
        {
            await task;
        }
        catch (Exception exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }
    }

    /// <inheritdoc cref="FireAndForget(ValueTask)"/>
    public static async void FireAndForget<T>(this ValueTask<T> task)
    {
        try
        {
            await task;
        }
        catch (Exception exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }
    }

    /// <summary>Reports a fault; calls back after success, and for a missing task.</summary>
    public static async void Fire(this Task? task, Action<Task?> onComplete)
    {
        if (await SucceedsOrReports(task))
        {
            onComplete(task);
        }
    }

    /// <inheritdoc cref="Fire(Task, Action{Task})"/>
    [OverloadResolutionPriority(1)]
    public static async void Fire<T>(this Task<T>? task, Action<Task<T>?> onComplete)
    {
        if (await SucceedsOrReports(task))
        {
            onComplete(task);
        }
    }

    /// <summary>Calls back with the result, or with what the wait or that first call raised, which is also reported.</summary>
    public static async void Fire<T>(this ValueTask<T> task, Action<T?, Exception?> onComplete)
    {
        try
        {
            onComplete(await task, null);
        }
        catch (Exception exception)
        {
            Application.Current.ReportUnhandledException(exception);
            onComplete(default, exception);
        }
    }

    private static async ValueTask<bool> SucceedsOrReports(Task? task)
    {
        if (task is null)
        {
            return true;
        }

        await task.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        CheckException(task);
        return task.IsCompletedSuccessfully;
    }
}
