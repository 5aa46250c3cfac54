namespace PvCommon.Storage;

/// <summary>One folder of files. Paths are relative to it and never lead out of it.</summary>
public interface IStorage
{
    /// <summary>A folder below this one; it is created if need be.</summary>
    IStorage OpenFolder(string path);

    Stream OpenRead(string path);

    /// <summary>An empty file to fill. An interrupted program leaves it half written, unlike with <see cref="Replace"/>.</summary>
    Stream OpenWrite(string path);

    /// <summary>Writes a whole file. Its readers find the old content or the new, even if the program dies meanwhile.</summary>
    void Replace(string path, ReadOnlySpan<byte> content);

    /// <summary>Deletes the folder with all that it holds.</summary>
    void Delete();

    /// <summary>Deletes a file, or a folder with all that it holds, if there is one.</summary>
    void Delete(string path);

    /// <summary>Deletes the files directly in the folder and leaves its folders.</summary>
    void DeleteAll();

    /// <summary>Whether there is a file or a folder.</summary>
    bool Exists(string path);

    /// <summary>Moves a file or a folder to a place that is free.</summary>
    void Move(string sourceFileName, string destFileName);

    /// <summary>Copies a file. An existing one is replaced as safely as <see cref="Replace"/> does it.</summary>
    void Copy(string sourceFileName, string destFileName, bool overwrite);

    /// <summary>The full paths of the files directly in the folder.</summary>
    IEnumerable<string> GetFiles();

    /// <summary>The names of the folders directly in the folder.</summary>
    IEnumerable<string> GetFolders();
}
