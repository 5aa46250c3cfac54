using Microsoft.Extensions.Logging;

namespace PvCommon.Diagnostics;

/// <summary>Sends what libraries log to the engine's log.</summary>
public sealed class QuarnDebugLoggerFactory : ILoggerFactory
{
    private QuarnDebugLoggerFactory()
    {
    }

    public static QuarnDebugLoggerFactory Instance { get; } = new();

    public ILogger CreateLogger(string categoryName) => new QuarnDebugLogger();

    /// <summary>Ignored: the engine's log is the only target.</summary>
    public void AddProvider(ILoggerProvider provider)
    {
    }

    public void Dispose()
    {
    }
}
