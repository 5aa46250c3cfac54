using PvCommon;

namespace TaskLibrary.Channels;

public static class Channel
{
    public static Channel<TMessage, TResponse> CreateSingle<TMessage, TResponse>() => new();

    /// <summary>Carries one message or several at a time, and as many answers, each of which may be missing.</summary>
    public static Channel<Holder<TMessage>, OptionalHolder<TResponse>> CreateParallel<TMessage, TResponse>() => new();

    public static ISender<TMessage, TResponse> AsSender<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;

    public static IReceiver<TMessage, TResponse> AsReceiver<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;
}
