using System.Text;

namespace GeneratedCommon.Logging;

/// <summary>Appends lines to the file with the given path and the ending ".log", from any thread.</summary>
public class FileLogger(string path) : ILogger, IDisposable
{
    private readonly FileStream _writer = Open(path);

    public virtual void Log(LogLevel level, string message)
    {
        lock (_writer)
        {
            WriteLine(_writer, $"{level} {message}");
            Flush(_writer);
        }
    }

    public virtual void Dispose() => _writer.Dispose();

    internal static FileStream Open(string path) => new($"{path}.log", FileMode.Append, FileAccess.Write, FileShare.Read);

    internal static void WriteLine(FileStream writer, string line) => writer.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));

    protected virtual void Flush(FileStream writer) => writer.Flush();
}
