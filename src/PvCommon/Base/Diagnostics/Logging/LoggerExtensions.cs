namespace GeneratedCommon.Logging;

/// <summary>Shortcuts for the levels. Without a logger they do nothing.</summary>
public static class LoggerExtensions
{
    public static void Trace(this ILogger? logger, string message) => logger?.Log(LogLevel.Trace, message);

    public static void Debug(this ILogger? logger, string message) => logger?.Log(LogLevel.Debug, message);

    public static void Info(this ILogger? logger, string message) => logger?.Log(LogLevel.Infomation, message);

    public static void Worn(this ILogger? logger, string message) => logger?.Log(LogLevel.Warning, message);

    public static void Error(this ILogger? logger, string message) => logger?.Log(LogLevel.Error, message);

    public static void Error(this ILogger? logger, Exception ex) => logger?.Log(LogLevel.Error, Describe(ex));

    public static void Fatal(this ILogger? logger, string message) => logger?.Log(LogLevel.Fatal, message);

    private static string Describe(Exception? ex) => ex is null ? "" : ex + Describe(ex.InnerException);
}
