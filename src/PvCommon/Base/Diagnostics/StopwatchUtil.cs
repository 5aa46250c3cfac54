using System.Diagnostics;
using System.Reactive.Disposables;

namespace GeneratedCommon.Diagnostics;

public static class StopwatchUtil
{
    /// <summary>Disposing the result writes the elapsed time to the debugger's output. Null when the condition is false.</summary>
    public static IDisposable? Start(string title, bool condition = true) =>
        condition ? Disposable.Create(Stopwatch.StartNew(), stopwatch => Trace.WriteLine($"{title} {stopwatch.Elapsed}")) : null;
}
