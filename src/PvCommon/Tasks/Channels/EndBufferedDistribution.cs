namespace TaskLibrary.Channels;

/// <summary>The row of messages of one type is over.</summary>
public sealed class EndBufferedDistribution : SystemMessage
{
    private EndBufferedDistribution(Type messageType) => MessageType = messageType;

    public Type MessageType { get; }

    /// <summary>The one notification for the message type.</summary>
    public static EndBufferedDistribution GetInstance<T>() => Cache<T>.Instance;

    private static class Cache<T>
    {
        public static readonly EndBufferedDistribution Instance = new(typeof(T));
    }
}
