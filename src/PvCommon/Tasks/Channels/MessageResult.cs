namespace TaskLibrary.Channels;

/// <summary>A message with its answer and its place in the conversation.</summary>
public readonly record struct MessageResult<TMessage, TResponse>(int SequenceNumber, TMessage Message, TResponse Response);
