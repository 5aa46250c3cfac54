using System.Collections.Concurrent;
using GeneratedCommon.ApplicationModel;

namespace PvCommon;

/// <summary>Runs what any thread posts on the thread that updates it, in posting order.</summary>
public sealed class UpdatableSynchronizationContext : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();

    public bool IsEmpty => _posted.IsEmpty;

    public int Count => _posted.Count;

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    /// <summary>Runs everything posted, including what is posted meanwhile.</summary>
    public void Update() => Stop(static () => false);

    /// <summary>Runs everything posted until the queue is empty or the handler, asked after each batch, returns true.</summary>
    public void Stop(Func<bool> loopHandler)
    {
        while (!_posted.IsEmpty)
        {
            for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var posted); left--)
            {
                Application.Current.Invoke(posted.Callback, posted.State);
            }

            if (loopHandler())
            {
                return;
            }
        }
    }
}
