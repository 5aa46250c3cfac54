using System.Runtime.CompilerServices;

namespace GeneratedCommon.Tasks;

/// <summary>Await it to go on, on the same thread, without a synchronization context.</summary>
public readonly struct SynchronizationContextRemover : INotifyCompletion
{
    public bool IsCompleted => SynchronizationContext.Current is null;

    public SynchronizationContextRemover GetAwaiter() => this;

    public void OnCompleted(Action continuation)
    {
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        try
        {
            continuation();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }

    public void GetResult()
    {
    }
}
