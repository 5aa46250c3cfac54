using PvCommon;

namespace GeneratedCommon.Tasks;

/// <summary>Runs what is posted on a thread of its own, which keeps the process alive until it is stopped.</summary>
public sealed class SingleThreadSynchronizationContext : SynchronizationContext
{
    private readonly UpdatableSynchronizationContext _queue = new();
    private readonly TaskCompletionSource _ended = new();
    private volatile bool _isActive = true;

    public SingleThreadSynchronizationContext() => new Thread(UpdateLoop).Start();

    public bool IsEmpty => _queue.IsEmpty;

    public int Count => _queue.Count;

    public override void Post(SendOrPostCallback d, object? state) => _queue.Post(d, state);

    /// <summary>The task completes when the thread has run what was posted before, and ends.</summary>
    public Task Stop()
    {
        _isActive = false;
        return _ended.Task;
    }

    /// <summary>After the thread has ended, runs what came later on the caller's, until the handler returns true.</summary>
    public void Stop(Func<bool> loopHandler) => _queue.Stop(() => _queue.IsEmpty && loopHandler());

    private void UpdateLoop()
    {
        while (_isActive)
        {
            _queue.Update();
            Thread.Sleep(1);
        }

        // What was posted during the last sleep.
        _queue.Update();
        _ended.SetResult();
    }
}
