using PvCommon;

namespace TaskLibrary.Channels;

public static class CancellableChannel
{
    public static CancellableReceiver<TMessage, TResponse> WithCancel<TMessage, TResponse>(
        this IReceiver<Holder<TMessage>, OptionalHolder<TResponse>> receiver, CancellationToken ct) => new(receiver, ct);

    public static Task SendAsync<TMessageBase, TMessage, TResponse>(this CancellableReceiver<TMessageBase, TResponse> receiver, TMessage message) =>
        receiver.Receiver.SendAsync(new((TMessageBase?)(object?)message), receiver.CancellationToken);

    public static Task<Optional<TResponse>> SendResponsiveAsync<TMessageBase, TResponseBase, TMessage, TResponse>(
        this CancellableReceiver<TMessageBase, TResponseBase> receiver, IResponsiveMessage<TMessage, TResponse> message)
        where TResponse : TResponseBase => receiver.Receiver.SendResponsiveAsync(message, receiver.CancellationToken);

    public static Task<OptionalArray<TResponse>> SendResponsiveAsync<TMessageBase, TResponseBase, TMessage, TResponse>(
        this CancellableReceiver<TMessageBase, TResponseBase> receiver, IEnumerable<IResponsiveMessage<TMessage, TResponse>> messages)
        where TResponseBase : class
        where TResponse : class, TResponseBase => receiver.Receiver.SendResponsiveAsync(messages, receiver.CancellationToken);
}
