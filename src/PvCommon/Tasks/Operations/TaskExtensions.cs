namespace PvCommon.Tasks;

public static class TaskExtensions
{
    /// <summary>Completes successfully with the task, however that one ends.</summary>
    public static Task IgnoreException(this Task t) => t.ContinueWith(
        static task => _ = task.Exception,
        CancellationToken.None,
        TaskContinuationOptions.ExecuteSynchronously,
        TaskScheduler.Default);

    /// <summary>Cancels the source when the task ends, in whatever way, on the thread that ends it.</summary>
    public static void CancelOnCompleted(this Task t, CancellationTokenSource cts) => t.ContinueWith(
        static (_, source) =>
        {
            try
            {
                ((CancellationTokenSource)source!).Cancel();
            }
            catch (ObjectDisposedException)
            {
                // The source's owner has already disposed it.
            }
        },
        cts,
        CancellationToken.None,
        TaskContinuationOptions.ExecuteSynchronously,
        TaskScheduler.Default);
}
