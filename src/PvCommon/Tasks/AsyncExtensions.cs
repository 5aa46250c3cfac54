using GeneratedCommon.Tasks;

namespace SystemAsync;

public static class AsyncExtensions
{
    /// <summary>
    /// Starts all functions and ends like the first one to end, which also cancels the source. The caller owns the
    /// source and cancels it before disposing it.
    /// </summary>
    public static Task<T> First<T>(this CancellationTokenSource cts, params AsyncFunc<T>[] tasks)
    {
        if (tasks.Length == 0)
        {
            throw new ArgumentNullException(nameof(tasks), "tasks must contain at least one task");
        }

        var first = new TaskCompletionSource<T>();
        void Finish(Task<T> task)
        {
            task.TryPropagateTo(first);
            cts.Cancel();
        }

        Action<Task<T>> finish = Finish;
        foreach (var task in Array.ConvertAll(tasks, start => start(cts.Token)))
        {
            task.ContinueWith(finish, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        }

        return first.Task;
    }
}
