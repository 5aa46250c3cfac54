namespace PvCommon.Tests.Tasks;

internal static class CompletedTask
{
    /// <summary>The result of a task that must have completed by now; blocking for it would hang the test.</summary>
    public static T ResultNow<T>(this Task<T> task)
    {
        Assert.True(task.IsCompleted, "The task is still running.");
        return task.GetAwaiter().GetResult();
    }
}
