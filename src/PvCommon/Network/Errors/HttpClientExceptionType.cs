namespace GeneratedCommon.Api;

public enum HttpClientExceptionType
{
    Others = 0,

    /// <summary>The server has answered, but not with the status 200.</summary>
    UnexpectedConnection = 1,

    /// <summary>No answer has come.</summary>
    OutOfSignalArea = 2,
}
