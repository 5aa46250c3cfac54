namespace GeneratedCommon.Common;

/// <summary>Runs pieces of work one at a time, in the order in which one thread hands them in. A failure stops no later one.</summary>
public sealed class TaskLine
{
    private Task _last = Task.CompletedTask;

    public bool IsBusy => !_last.IsCompleted;

    /// <summary>Work that needn't wait begins inside this call.</summary>
    public async Task RunAsync(Func<Task> work)
    {
        var end = new TaskCompletionSource();
        var former = _last;
        _last = end.Task;
        try
        {
            await former;
            await work();
        }
        finally
        {
            end.SetResult();
        }
    }
}
