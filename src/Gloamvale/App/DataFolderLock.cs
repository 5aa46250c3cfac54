using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>
/// Keeps the player's files for one copy of the game. Each copy writes its whole state, so a second one would wipe out what
/// the first has won. The system lets go of the lock however the program ends.
/// </summary>
public sealed class DataFolderLock : IDisposable
{
    private const int LockedOnLinux = 11;
    private const int LockedOnMac = 35;
    private const int LockedOnWindows = unchecked((int)0x80070020);

    private readonly FileStream? _lock;

    public DataFolderLock(string folder)
    {
        var path = folder;
        try
        {
            var storage = new LocalFolderStorage(folder);
            Language = OptionModel.GetCurrentLanguageCode(storage);
            path = Path.Combine(folder, StorageFolderNames.LockFileName);
            _lock = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            foreach (var name in StorageFolderNames.All)
            {
                path = Path.Combine(folder, name);
                new LocalFolderStorage(path).DeleteUnfinishedFiles();
            }

            Storage = storage;
        }
        catch (IOException exception) when (exception.HResult is LockedOnLinux or LockedOnMac or LockedOnWindows)
        {
            Refusal = new(path, exception) { Trouble = SaveFileTrouble.GameIsRunning };
        }
        catch (Exception exception) when (SaveFileException.IsCause(exception))
        {
            Refusal = new(path, exception);
        }
    }

    /// <summary>The folder. After a refusal it keeps nothing, so that the game can start far enough to tell the player.</summary>
    public IStorage Storage { get; } = new EmptyStorage();

    /// <summary>Why this copy of the game can't have the folder; null when it has.</summary>
    public SaveFileException? Refusal { get; }

    /// <summary>What the player has chosen, in which to tell him of a refusal.</summary>
    public LanguageCode Language { get; }

    public void Dispose() => _lock?.Dispose();
}
