using Microsoft.Extensions.Logging;
using LogLevel = Microsoft.Extensions.Logging.LogLevel;

namespace PvCommon.Diagnostics;

public sealed class QuarnDebugLogger : ILogger
{
    public bool IsEnabled(LogLevel logLevel) => true;

    public IDisposable? BeginScope<TState>(TState state)
        where TState : notnull => null;

    public void Log<TState>(
        LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        var message = formatter(state, exception);
        switch (logLevel)
        {
            case LogLevel.Error or LogLevel.Critical when exception != null:
                Quarn.Log.Exception(exception, message);
                break;
            case LogLevel.Error or LogLevel.Critical:
                Quarn.Log.Error(message);
                break;
            case LogLevel.Warning:
                Quarn.Log.Warning(message);
                break;
            default:
                Quarn.Log.Info(message);
                break;
        }
    }
}
