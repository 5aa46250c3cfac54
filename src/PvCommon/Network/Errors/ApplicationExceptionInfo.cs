using PvCommon.Common;

namespace GeneratedCommon.Api;

/// <summary>One cause of a failure, ready to be shown or logged.</summary>
/// <param name="Type">How to go on.</param>
/// <param name="Message">What the player reads.</param>
/// <param name="OriginalMessage">The messages of all exceptions, from the cause outward.</param>
/// <param name="StackTrace">Their stack traces, in the same order.</param>
public sealed record ApplicationExceptionInfo(ApplicationErrorType Type, string? Message, string OriginalMessage, string StackTrace)
{
    /// <summary>An entry for each leaf of a tree of exceptions. Its principal is the outermost one above it that is no aggregate.</summary>
    public static IEnumerable<(Exception Principal, string Message, string StackTrace)> Decompose(
        Exception ex, string? parentMessage = null, string? parentStackTrace = null)
    {
        var message = $"{ex.Message}\n{parentMessage}";
        var stackTrace = $"* {ex.GetType().Name}\n{StackTraceFormatter.Demystify(ex)}\n{parentStackTrace}";
        var leaves = ex switch
        {
            AggregateException aggregate => aggregate.InnerExceptions.SelectMany(inner => Decompose(inner, message, stackTrace)),
            { InnerException: { } inner } => Decompose(inner, message, stackTrace).Select(leaf => (ex, leaf.Message, leaf.StackTrace)),
            _ => [(ex, message, stackTrace)],
        };
        foreach (var leaf in leaves)
        {
            yield return leaf;
        }
    }

    /// <param name="ex">The failure.</param>
    /// <param name="getCustomMessage">Describes what is no application error. Without an answer, or with the type 0, it is left out.</param>
    public static IEnumerable<ApplicationExceptionInfo> Create(Exception ex, Func<Exception, ApplicationError?> getCustomMessage)
    {
        foreach (var (principal, messages, stackTrace) in Decompose(ex))
        {
            if (principal is ApplicationException known)
            {
                yield return new ApplicationExceptionInfo(known.Type, known.Message, messages, stackTrace);
            }
            else if (getCustomMessage(principal) is (not 0 and var type, var message))
            {
                yield return new ApplicationExceptionInfo(type, message, messages, stackTrace);
            }
        }
    }
}
