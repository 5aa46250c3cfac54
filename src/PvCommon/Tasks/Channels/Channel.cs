using PvCommon;

namespace TaskLibrary.Channels;

public static class Channel
{
    public static Channel<TMessage, TResponse> CreateSingle<TMessage, TResponse>() => new();

    /// <summary>Carries one message or several at a time, and as many answers, each of which may be missing.</summary>
    public static Channel<Holder<TMessage>, OptionalHolder<TResponse>> CreateParallel<TMessage, TResponse>() => new();

    public static ISender<TMessage, TResponse> AsSender<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;

    public static IReceiver<TMessage, TResponse> AsReceiver<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;

    /// <summary>The same sender, whose handler then runs on the context.</summary>
    public static DispatcherChannel<TMessage, TResponse> ObserveOn<TMessage, TResponse>(
        this ISender<TMessage, TResponse> sender, SynchronizationContext? context) => new(sender, context);

    /// <summary>Gives each address its own handler, in place of the sender's present one.</summary>
    public static DistributiveChannel<TMessage, TResponse> Distribute<TMessage, TResponse>(
        this IMessageSender<Holder<TMessage>, OptionalHolder<TResponse>> sender) => new(sender);

    /// <summary>Notes each message with its answer, until the result is disposed.</summary>
    public static IDisposable Record<TMessage, TResponse>(
        this HookableChannel<TMessage, TResponse> sender, IList<MessageResult<TMessage, TResponse>> responses) =>
        sender.Record(responses.Add);

    /// <inheritdoc cref="Record{TMessage, TResponse}(HookableChannel{TMessage, TResponse}, IList{MessageResult{TMessage, TResponse}})"/>
    public static IDisposable Record<TMessage, TResponse>(
        this HookableChannel<TMessage, TResponse> sender, Action<MessageResult<TMessage, TResponse>> addResponse) =>
        sender.Subscribe((result, _) =>
        {
            addResponse(result);
            return Task.CompletedTask;
        });
}
