using System.Runtime.CompilerServices;
using PvCommon;

namespace TaskLibrary.Channels;

public static class ReceiverExtensions
{
    public static Task SendAsync<TMessage, TResponse>(this IMessageReceiver<TMessage, TResponse> receiver, TMessage message, CancellationToken ct) =>
        receiver.Receive(message, ct);

    /// <summary>Sends a message and gives the response as the type that the message expects.</summary>
    public static async Task<TResponse> SendResponsiveAsync<TMessageBase, TResponseBase, TMessage, TResponse>(
        this IMessageReceiver<TMessageBase, TResponseBase> receiver, IResponsiveMessage<TMessage, TResponse> message, CancellationToken ct) =>
        await receiver.Receive((TMessageBase)message, ct) is { } response ? (TResponse)(object)response : default!;

    [OverloadResolutionPriority(1)]
    public static async Task<Optional<TResponse>> SendResponsiveAsync<TMessageBase, TResponseBase, TMessage, TResponse>(
        this IMessageReceiver<Holder<TMessageBase>, OptionalHolder<TResponseBase>> receiver,
        IResponsiveMessage<TMessage, TResponse> message,
        CancellationToken ct)
        where TResponse : TResponseBase =>
        (await receiver.Receive(new((TMessageBase)message), ct)).OptionalValue.Downcast<TResponseBase, TResponse>();

    public static async Task<OptionalArray<TResponse>> SendResponsiveAsync<TMessageBase, TResponseBase, TMessage, TResponse>(
        this IMessageReceiver<Holder<TMessageBase>, OptionalHolder<TResponseBase>> receiver,
        IEnumerable<IResponsiveMessage<TMessage, TResponse>> messages,
        CancellationToken ct)
        where TResponseBase : class
        where TResponse : class, TResponseBase =>
        (await receiver.Receive(new(messages.Cast<TMessageBase>().ToArray()), ct)).OptionalArray.Downcast<TResponseBase, TResponse>();

    /// <summary>Lets the receiver answer the sender's messages.</summary>
    public static IDisposable SetHandler<TMessage, TResponse>(
        this IMessageSender<TMessage, TResponse> sender, IMessageReceiver<TMessage, TResponse> receiver) => sender.SetHandler(receiver.Receive);

    /// <summary>Passes on system messages too. The receiver ends with the sender, even after the link is disposed.</summary>
    public static IDisposable SetHandler<TMessage, TResponse>(this ISender<TMessage, TResponse> sender, IReceiver<TMessage, TResponse> receiver)
    {
        var link = new Disposables(sender.SetHandler(receiver.Receive), sender.SubscribeSystemMessage(receiver.ReceiveSystemMessage));
        sender.Completed.ContinueWith(
            _ => receiver.Dispose(), CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
        return link;
    }

    private readonly struct Disposables(IDisposable first, IDisposable second) : IDisposable
    {
        public void Dispose()
        {
            first.Dispose();
            second.Dispose();
        }
    }
}
