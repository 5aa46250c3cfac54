namespace TaskLibrary.Channels;

/// <summary>Plays a conversation back: the first messages get the given responses, the rest go to the handler.</summary>
public sealed class ReplicableChannel<TMessage, TResponse>(IReadOnlyList<TResponse>? responses, InvocationMode mode)
    : HookableChannel<TMessage, TResponse>(mode)
{
    protected override Task<TResponse> Handle(TMessage message, CancellationToken ct) =>
        SequenceNumber <= responses?.Count ? Task.FromResult(responses[SequenceNumber - 1]) : base.Handle(message, ct);
}
