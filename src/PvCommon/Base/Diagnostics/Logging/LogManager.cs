using Microsoft.Extensions.Logging;
using IPlatformLogger = Microsoft.Extensions.Logging.ILogger;

namespace GeneratedCommon.Logging;

/// <summary>The process's loggers. All are null until a factory is set.</summary>
public static class LogManager
{
    private static ILoggerFactory? _loggerFactory;

    public static IPlatformLogger? Logger { get; private set; }

    public static void SetLoggerFactory(ILoggerFactory loggerFactory, string categoryName)
    {
        ArgumentNullException.ThrowIfNull(loggerFactory);
        (_loggerFactory, Logger) = (loggerFactory, loggerFactory.CreateLogger(categoryName));
    }

    public static IPlatformLogger? GetLogger(string categoryName) => _loggerFactory?.CreateLogger(categoryName);

    public static ILogger<T>? GetLogger<T>() => _loggerFactory?.CreateLogger<T>();
}
