using PvCommon;

namespace TaskLibrary.Channels;

/// <summary>A receiver with the token that every message to it is sent with.</summary>
public readonly record struct CancellableReceiver<TMessage, TResponse>(
    IReceiver<Holder<TMessage>, OptionalHolder<TResponse>> Receiver, CancellationToken CancellationToken);
