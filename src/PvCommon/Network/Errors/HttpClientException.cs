namespace GeneratedCommon.Api;

/// <summary>An HTTP request has failed.</summary>
public sealed class HttpClientException(string? message, string? url, HttpClientExceptionType exceptionType, Exception? innerException, bool canRetry)
    : NetworkClientException(message, innerException, canRetry)
{
    public HttpClientException()
        : this(null, null, HttpClientExceptionType.Others, null, false)
    {
    }

    public string? Url { get; } = url;

    public HttpClientExceptionType ExceptionType { get; } = exceptionType;

    public override string Message => $"url: {Url}\n{base.Message}";
}
