using Gloamvale.Play.Tests.Runs;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// The data folder of a program that can be killed. A kill takes the folder down as it is at that instant, and the next start
/// finds only that: nothing that waited in the save queue, and nothing that the program saves while it is cleared away.
/// </summary>
internal sealed class MortalFolder : IDisposable
{
    private readonly DataFolder _folder = new();
    private readonly Lock _lock = new();
    private readonly List<(FileChange Change, bool IsLost)> _changes = [];
    private Dictionary<string, byte[]>? _remains;
    private Func<FileChange, bool>? _isFatal;

    public string Path => _folder.Path;

    public bool IsKilled => Volatile.Read(ref _remains) is not null;

    /// <summary>The change that the kill has prevented; null when it came between two frames.</summary>
    public FileChange? FatalChange { get; private set; }

    public IStorage Watch(IStorage files) => new GuardedStorage(files, Note);

    /// <summary>Kills the program just before a change, on whichever thread that is made.</summary>
    public void KillBefore(Func<FileChange, bool> isFatal)
    {
        lock (_lock)
        {
            _isFatal = isFatal;
        }
    }

    public void Kill()
    {
        lock (_lock)
        {
            _remains ??= Directory.GetFiles(Path, "*", SearchOption.AllDirectories)
                .Where(static file => !file.EndsWith(StorageFolderNames.LockFileName, StringComparison.Ordinal) && !file.EndsWith(".unfinished", StringComparison.Ordinal))
                .Select(static file => (file, content: ReadIfThere(file)))
                .Where(static read => read.content is not null)
                .ToDictionary(static read => read.file, static read => read.content!);
        }
    }

    /// <summary>The changes since the last call.</summary>
    public Save[] TakeSaves(GameModel game)
    {
        lock (_lock)
        {
            Save[] saves = [.. _changes.Select(noted => Save.Read(game, noted.Change.Name, noted.Change.Content, noted.IsLost))];
            _changes.Clear();
            return saves;
        }
    }

    /// <summary>Once the program is gone, puts the folder back to the instant of the kill, if there was one.</summary>
    public void Revive()
    {
        if (_remains is not null)
        {
            Directory.Delete(Path, recursive: true);
            Directory.CreateDirectory(Path);
            foreach (var (file, content) in _remains)
            {
                Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, content);
            }
        }

        _changes.Clear();
        (_remains, _isFatal, FatalChange) = (null, null, null);
    }

    public void Dispose() => _folder.Dispose();

    /// <summary>Another thread may be deleting the file.</summary>
    private static byte[]? ReadIfThere(string file)
    {
        try
        {
            return File.ReadAllBytes(file);
        }
        catch (FileNotFoundException)
        {
            return null;
        }
    }

    private bool Note(FileChange change)
    {
        lock (_lock)
        {
            if (!IsKilled && _isFatal?.Invoke(change) is true)
            {
                FatalChange = change;
                Kill();
            }

            _changes.Add((change, IsKilled));
            return true;
        }
    }
}
