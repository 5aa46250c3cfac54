namespace TaskLibrary.Channels;

public interface IDistributiveResponsiveMessage<TMessage, TResponse>
    : IDistributiveMessage, IResponsiveMessage<TMessage, TResponse>;
