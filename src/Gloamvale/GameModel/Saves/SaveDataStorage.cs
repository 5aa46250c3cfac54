using GeneratedCommon.Tasks;
using GeneratedCommon.Serialization;
using PvCommon.Storage;
using Pelvane.Gloamvale.Game;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Keeps records in files that are whole whatever happens to the program.</summary>
public abstract class SaveDataStorage<T>(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher, bool isBackup = false)
    where T : class
{
    public const string BakFileExtensions = ".bak";

    private const int Attempts = 10;

    private readonly SaveFormat _format = new(serializer, cipher);
    private Task _flush = Task.CompletedTask;

    protected IStorage Storage => storage;

    /// <exception cref="AggregateException">The file can't be written. The old one is as it was.</exception>
    protected void SaveStorage(string fileName, T? record)
    {
        var data = _format.Serialize(record);

        // The old file becomes the backup, so the disk must have it.
        Task.WaitAny(_flush);
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                _flush = storage.ReplaceAtOnce(fileName, data, isBackup ? fileName + BakFileExtensions : null);
                _flush.FireAndForget();
                return;
            }
            catch (Exception exception) when (attempt == Attempts)
            {
                throw new AggregateException($"Saving failed. :{fileName}", exception);
            }
            catch (Exception)
            {
                // Virus scanners and backup programs hold new files for a moment.
                Thread.Sleep(10);
            }
        }
    }

    /// <summary>The record; its backup if it is damaged; null if there is none.</summary>
    /// <exception cref="DamagedSaveException">There is nothing that can be read.</exception>
    /// <exception cref="NewerDataException">A newer version has written it.</exception>
    protected T? LoadStorage(string fileName)
    {
        Exception? damage = null;
        foreach (var name in isBackup ? [fileName, fileName + BakFileExtensions] : (string[])[fileName])
        {
            if (storage.ReadBytes(name) is not { } data)
            {
                continue;
            }

            try
            {
                return _format.Deserialize<T>(data);
            }
            catch (FormatException exception) when (exception is not NewerDataException)
            {
                var aside = $"{name}.{DateTime.UtcNow:yyyyMMddHHmmss}.damaged";
                storage.Move(name, aside);
                Log.Warning($"The save file {name} is damaged and is now called {aside}.");
                damage ??= exception;
            }
        }

        return damage is null ? null : throw new DamagedSaveException($"The save file {fileName} is damaged. It was kept under another name.", damage);
    }

    protected bool ExistsStorage(string fileName) => storage.Exists(fileName) || (isBackup && storage.Exists(fileName + BakFileExtensions));

    protected void DeleteStorage(string fileName)
    {
        if (isBackup)
        {
            storage.Delete(fileName + BakFileExtensions);
        }

        storage.Delete(fileName);
    }
}
