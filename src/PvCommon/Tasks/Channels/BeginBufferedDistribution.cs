namespace TaskLibrary.Channels;

/// <summary>Messages of one type are about to come in a row.</summary>
public sealed class BeginBufferedDistribution : SystemMessage
{
    private BeginBufferedDistribution(Type messageType) => MessageType = messageType;

    public Type MessageType { get; }

    /// <summary>The one notification for the message type.</summary>
    public static BeginBufferedDistribution GetInstance<T>() => Cache<T>.Instance;

    private static class Cache<T>
    {
        public static readonly BeginBufferedDistribution Instance = new(typeof(T));
    }
}
