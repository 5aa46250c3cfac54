using System.Collections.Concurrent;
using System.Reactive.Disposables;

namespace GeneratedCommon.Diagnostics;

/// <summary>Finds leaks by the call stack that made them. An instance counts until it is collected.</summary>
public sealed class ObjectStackTraceCounter
{
    private static readonly ConcurrentDictionary<int, string> StackTraces = [];
    private static readonly LiveCounts<int> Counts = new();

    private readonly IDisposable _disposable = CountUp();

    ~ObjectStackTraceCounter() => _disposable.Dispose();

    /// <summary>Counts the current call stack until the result is disposed.</summary>
    public static IDisposable CountUp()
    {
        var stackTrace = Environment.StackTrace;
        var hashCode = stackTrace.GetHashCode();
        StackTraces.TryAdd(hashCode, stackTrace);
        Counts.Add(hashCode, 1);
        return Disposable.Create(() => Counts.Add(hashCode, -1));
    }

    public static string? GetStackTrace(int hashCode) => StackTraces.GetValueOrDefault(hashCode);

    /// <summary>The call stacks whose count is not zero.</summary>
    public static IEnumerable<(int HashCode, int Count)> GetObjects() => Counts.GetOpen();
}
