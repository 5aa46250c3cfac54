namespace GeneratedCommon.Logging;

/// <summary>Passes each message to several loggers.</summary>
public sealed class Logger(params ILogger[] loggers) : ILogger
{
    public void Log(LogLevel level, string message) => Array.ForEach(loggers, x => x.Log(level, message));
}
