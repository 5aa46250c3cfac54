using System.Text;

namespace PvCommon.Diagnostics;

/// <summary>
/// Writes lines to a file named after a type, below the program's folder, or to a general one below the user's
/// documents. The first line replaces what an earlier run has left there.
/// </summary>
public struct FileLogger(Type? type, string relativePath)
{
    private readonly string _path = Path.Combine(
        type == null ? Environment.GetFolderPath(Environment.SpecialFolder.MyDocuments) : AppContext.BaseDirectory,
        relativePath,
        $"{type?.Name ?? "log"}.txt");

    private StreamWriter? _writer;

    public void Write(string message)
    {
        _writer ??= new(_path, append: false, Encoding.UTF8) { AutoFlush = true };
        _writer.WriteLine(message);
    }

    public void Write(object? obj) => Write(obj?.ToString() ?? "");

    public void Write(string format, params object?[] args) => Write(string.Format(format, args));
}
