namespace TaskLibrary.Channels;

/// <summary>The answering party's whole side of a channel.</summary>
public interface ISender<TMessage, TResponse> : ISystemMessageSender, IMessageSender<TMessage, TResponse>
{
    /// <summary>Completes when the channel is disposed.</summary>
    Task Completed { get; }
}
