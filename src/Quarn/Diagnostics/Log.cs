namespace Quarn;

/// <summary>The program's log. It writes nowhere by itself: whoever runs the program listens.</summary>
public static class Log
{
    public static event Action<LogEntry>? Received;

    public static void Info(string text) => Write(new LogEntry(LogLevel.Info, text, null));

    public static void Warning(string text) => Write(new LogEntry(LogLevel.Warning, text, null));

    public static void Error(string text) => Write(new LogEntry(LogLevel.Error, text, null));

    public static void Exception(Exception exception, string? source = null) =>
        Write(new LogEntry(LogLevel.Error, source is null ? exception.Message : $"{source}: {exception.Message}", exception));

    private static void Write(LogEntry entry)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Received))
        {
            try
            {
                listener(entry);
            }
            catch (Exception)
            {
                // There is nobody left to tell, and a full disk must not stop what wanted to write a line.
            }
        }
    }
}
