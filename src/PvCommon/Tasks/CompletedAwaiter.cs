using System.Runtime.CompilerServices;

namespace GeneratedCommon.Tasks;

/// <summary>Something to await that never suspends.</summary>
public readonly struct CompletedAwaiter : INotifyCompletion
{
    public bool IsCompleted => true;

    public CompletedAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation) => continuation();

    public void GetResult()
    {
    }
}
