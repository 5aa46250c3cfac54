namespace SystemAsync;

/// <summary>A completion source that carries the posted work, so that posting needs no closure.</summary>
public sealed class StateTaskCompletionSource<TState, TResult> : TaskCompletionSource<TResult>
{
    public TState State = default!;
}
