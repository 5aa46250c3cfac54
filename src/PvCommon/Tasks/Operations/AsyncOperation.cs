using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Tasks;

/// <summary>What all operations share: the markers that stand for "free" and "completed" where a continuation would wait.</summary>
internal static class AsyncOperation
{
    public static readonly Action<object?> s_availableSentinel = static state =>
        Trace.TraceError($"{nameof(AsyncOperation)}.{nameof(s_availableSentinel)} invoked with {state}.");

    public static readonly Action<object?> s_completedSentinel = static state =>
        Trace.TraceError($"{nameof(AsyncOperation)}.{nameof(s_completedSentinel)} invoked with {state}");

    /// <summary>Only reports: whoever misuses an operation gets an exception where it matters.</summary>
    [Conditional("DEBUG")]
    public static void Check(bool condition, string message)
    {
        if (!condition)
        {
            Trace.TraceError(message);
        }
    }

    [DoesNotReturn]
    public static void ThrowIncompleteOperationException() =>
        throw new InvalidOperationException("the operation's result was accessed before the operation completed.");

    [DoesNotReturn]
    public static void ThrowMultipleContinuations() =>
        throw new InvalidOperationException("multiple continuations can't be set for the same operation.");

    [DoesNotReturn]
    public static void ThrowIncorrectCurrentIdException() =>
        throw new InvalidOperationException("the operation was used after it was supposed to be used.");
}
