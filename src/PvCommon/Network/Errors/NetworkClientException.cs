namespace GeneratedCommon.Api;

/// <summary>An exchange over the network has failed.</summary>
public class NetworkClientException(string? message, Exception? innerException, bool canRetry) : Exception(message, innerException)
{
    public NetworkClientException()
        : this(null, null, false)
    {
    }

    /// <summary>Whether no answer came, so that another attempt may succeed.</summary>
    public bool CanRetry { get; } = canRetry;
}
