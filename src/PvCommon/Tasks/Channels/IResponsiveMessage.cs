namespace TaskLibrary.Channels;

/// <summary>Marks a message that expects a typed response.</summary>
public interface IResponsiveMessage;

/// <summary>Marks a message of the one type that is answered by the other.</summary>
public interface IResponsiveMessage<TMessage, TResponse> : IResponsiveMessage;
