using System.Text;

namespace PvCommon.Storage;

/// <summary>Reads and writes whole files.</summary>
public static class IStorageExtensions
{
    /// <summary>The text of a UTF-8 file, or null if there is none.</summary>
    public static string? ReadString(this IStorage storage, string path)
    {
        if (!storage.Exists(path))
        {
            return null;
        }

        using var reader = new StreamReader(storage.OpenRead(path), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    /// <summary>The content of a file, or null if there is none.</summary>
    public static byte[]? ReadBytes(this IStorage storage, string path)
    {
        if (!storage.Exists(path))
        {
            return null;
        }

        using var stream = storage.OpenRead(path);
        var content = new byte[stream.Length];
        stream.ReadExactly(content);
        return content;
    }

    /// <summary>Replaces a file by a UTF-8 text without a byte-order mark.</summary>
    public static void Write(this IStorage storage, string path, string? content) => storage.Replace(path, Encoding.UTF8.GetBytes(content ?? ""));

    /// <inheritdoc cref="IStorage.Replace"/>
    public static void Write(this IStorage storage, string path, byte[] buffer) => storage.Replace(path, buffer);
}
