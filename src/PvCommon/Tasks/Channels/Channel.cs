namespace TaskLibrary.Channels;

public static class Channel
{
    public static Channel<TMessage, TResponse> CreateSingle<TMessage, TResponse>() => new();

    public static ISender<TMessage, TResponse> AsSender<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;

    public static IReceiver<TMessage, TResponse> AsReceiver<TMessage, TResponse>(this Channel<TMessage, TResponse> c) => c;
}
