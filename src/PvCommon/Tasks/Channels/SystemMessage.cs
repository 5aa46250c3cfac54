namespace TaskLibrary.Channels;

/// <summary>A notification that a channel delivers to all its subscribers at once, without an answer.</summary>
public abstract class SystemMessage;
