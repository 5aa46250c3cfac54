namespace GeneratedCommon.Logging;

/// <summary>Keeps a file for each level and each first word. A message of one word goes to a file for the level alone.</summary>
public class FilteredFileLogger(string path) : ILogger, IDisposable
{
    private const int LongestKey = 64;

    private readonly Dictionary<string, FileStream> _writers = [];
    private bool _isDisposed;

    public virtual void Log(LogLevel level, string message)
    {
        var (name, body) = message.Split(' ', 2) is [var key, var rest] ? ($"{level}.{Clean(key)}", rest) : ($"{level}", message);
        lock (_writers)
        {
            ObjectDisposedException.ThrowIf(_isDisposed, this);
            if (!_writers.TryGetValue(name, out var writer))
            {
                _writers[name] = writer = FileLogger.Open($"{path}.{name}");
            }

            FileLogger.WriteLine(writer, body);
            Flush(writer);
        }
    }

    public virtual void Dispose()
    {
        lock (_writers)
        {
            _isDisposed = true;
            foreach (var writer in _writers.Values)
            {
                writer.Dispose();
            }
        }
    }

    protected virtual void Flush(FileStream writer) => writer.Flush();

    // A message may quote outside input, which must not choose a folder.
    private static string Clean(string key) =>
        string.Concat(key.Take(LongestKey).Select(static x => char.IsLetterOrDigit(x) || x is '-' or '.' ? x : '_'));
}
