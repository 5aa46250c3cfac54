using System.Diagnostics;

namespace GeneratedCommon.Logging;

/// <summary>Writes to the debugger's output, in a release build too.</summary>
public readonly struct DiagnosticDebugLogger : ILogger
{
    public void Log(LogLevel level, string message) => Trace.WriteLine(message);
}
