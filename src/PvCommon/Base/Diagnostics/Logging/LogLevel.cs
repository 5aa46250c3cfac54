namespace GeneratedCommon.Logging;

/// <summary>The names are written to log files as they stand.</summary>
public enum LogLevel
{
    Trace = 0,
    Debug = 1,
    Infomation = 2,
    Warning = 3,
    Error = 4,
    Fatal = 5,
    Off = 6,
}
