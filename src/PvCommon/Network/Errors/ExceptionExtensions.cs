using System.Diagnostics.CodeAnalysis;

namespace GeneratedCommon.Api;

public static class ExceptionExtensions
{
    [return: NotNullIfNotNull(nameof(error))]
    public static ApplicationException? ToException(this ApplicationError? error) => error is null ? null : new ApplicationException(error);

    /// <summary>Whether trying again may help.</summary>
    public static bool IsTimeout(this Exception? exception) => exception switch
    {
        AggregateException aggregate => aggregate.IsTimeout(),
        _ => exception is TimeoutException or NetworkClientException { CanRetry: true } or ApplicationException { Type: ApplicationErrorType.Retry },
    };

    /// <inheritdoc cref="IsTimeout(Exception)"/>
    public static bool IsTimeout(this AggregateException exception) => exception.InnerExceptions.All(IsTimeout);

    /// <summary>Whether the failure asks for nothing but to be told.</summary>
    public static bool IsErrorNone(this Exception? exception) =>
        exception is AggregateException aggregate ? aggregate.IsErrorNone() : exception is ApplicationException { Type: ApplicationErrorType.None };

    /// <inheritdoc cref="IsErrorNone(Exception)"/>
    public static bool IsErrorNone(this AggregateException exception) => exception.InnerExceptions.All(IsErrorNone);
}
