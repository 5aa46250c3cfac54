namespace GeneratedCommon.Logging;

public readonly struct ConsoleLogger : ILogger
{
    public void Log(LogLevel level, string message) => Console.WriteLine(message);
}
