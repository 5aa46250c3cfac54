namespace GeneratedCommon.Perf;

public static class DummyExtensions
{
    /// <summary>Succeeds as soon as the task has ended in any way.</summary>
    public static Task<Dummy> AsDummy(this Task t) =>
        t.ContinueWith(static _ => default(Dummy), CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
}
