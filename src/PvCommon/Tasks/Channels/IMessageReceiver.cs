namespace TaskLibrary.Channels;

/// <summary>What the asking party holds: it hands in a message and awaits the answer.</summary>
public interface IMessageReceiver<TMessage, TResponse>
{
    Task<TResponse> Receive(TMessage message, CancellationToken ct);
}
