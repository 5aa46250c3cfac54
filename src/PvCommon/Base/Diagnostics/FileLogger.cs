using System.Text;

namespace PvCommon.Diagnostics;

/// <summary>
/// Appends lines to a file named after a type, below the program's folder, or to a general one below the user's
/// documents.
/// </summary>
public readonly struct FileLogger(Type? type, string relativePath)
{
    private readonly string _path = Path.Combine(
        type == null ? Environment.GetFolderPath(Environment.SpecialFolder.MyDocuments) : AppContext.BaseDirectory,
        relativePath,
        $"{type?.Name ?? "log"}.txt");

    public void Write(string message) => File.AppendAllText(_path, message + Environment.NewLine, Encoding.UTF8);

    public void Write(object? obj) => Write(obj?.ToString() ?? "");

    public void Write(string format, params object?[] args) => Write(string.Format(format, args));
}
