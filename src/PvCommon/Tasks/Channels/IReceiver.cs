namespace TaskLibrary.Channels;

/// <summary>The asking party's whole side of a channel.</summary>
public interface IReceiver<TMessage, TResponse>
    : IDisposable, ISystemMessageReceiver, IMessageReceiver<TMessage, TResponse>;
