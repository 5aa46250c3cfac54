namespace PvCommon.Tests.Tasks;

/// <summary>A context that runs its callbacks when the test says so, as the current one.</summary>
internal sealed class QueuedContext : SynchronizationContext
{
    private readonly Queue<Action> _posted = new();

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue(() => d(state));

    public void RunPosted() => Run(() =>
    {
        while (_posted.TryDequeue(out var callback))
            callback();
    });

    public void Run(Action action)
    {
        var before = Current;
        SetSynchronizationContext(this);
        try
        {
            action();
        }
        finally
        {
            SetSynchronizationContext(before);
        }
    }
}
