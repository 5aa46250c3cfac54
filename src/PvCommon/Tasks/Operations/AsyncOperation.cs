using System.Diagnostics;

namespace PvCommon.Tasks;

/// <summary>What all operations share: the markers that stand for "free" and "completed" where a continuation would wait.</summary>
internal static class AsyncOperation
{
    public static readonly Action<object?> s_availableSentinel = static state =>
        Trace.TraceError($"{nameof(AsyncOperation)}.{nameof(s_availableSentinel)} invoked with {state}.");

    public static readonly Action<object?> s_completedSentinel = static state =>
        Trace.TraceError($"{nameof(AsyncOperation)}.{nameof(s_completedSentinel)} invoked with {state}");

    public static InvalidOperationException IncompleteOperation() =>
        new("the operation's result was accessed before the operation completed.");

    public static InvalidOperationException MultipleContinuations() =>
        new("multiple continuations can't be set for the same operation.");

    public static InvalidOperationException IncorrectCurrentId() =>
        new("the operation was used after it was supposed to be used.");
}
