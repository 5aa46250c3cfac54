namespace TaskLibrary.Channels;

public readonly record struct RecordedResponse<TResponse>(int SequenceNumber, TResponse Response);
