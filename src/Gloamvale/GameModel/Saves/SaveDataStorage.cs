using GeneratedCommon.Serialization;
using Pelvane.Gloamvale.Game;
using PvCommon.Storage;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Keeps records in files that are whole whatever happens to the program.</summary>
public abstract class SaveDataStorage<T>(SaveFolder folder, bool isBackup = false)
    where T : class
{
    public const string BakFileExtensions = ".bak";

    private const int Attempts = 10;

    protected IStorage Files => folder.Files;

    /// <summary>Takes down the record as it is now. The file follows in the background.</summary>
    /// <exception cref="AggregateException">The save before can't be written.</exception>
    protected void SaveStorage(string fileName, T? record)
    {
        var data = folder.Format.Pack(record);
        folder.Write(fileName, files => Write(files, fileName, folder.Format.Seal(data)));
    }

    /// <summary>The record; its backup if it is damaged; null if there is none.</summary>
    /// <exception cref="DamagedSaveException">There is nothing that can be read.</exception>
    /// <exception cref="NewerDataException">A newer version has written it.</exception>
    protected T? LoadStorage(string fileName)
    {
        var files = Files;
        if (files.ReadBytes(fileName) is not { } data)
        {
            return null;
        }

        try
        {
            return folder.Format.Deserialize<T>(data);
        }
        catch (FormatException exception) when (exception is not NewerDataException)
        {
            KeepDamaged(files, fileName);
            if (LoadBackup(files, fileName) is { } record)
            {
                return record;
            }

            files.Delete(fileName);
            throw new DamagedSaveException($"The save file {fileName} is damaged. It was kept under another name.", exception);
        }
    }

    protected bool ExistsStorage(string fileName) => Files.Exists(fileName);

    protected void DeleteStorage(string fileName) => Files.Delete(fileName);

    protected void SetStorageAside(string fileName)
    {
        var files = Files;
        if (files.Exists(fileName))
        {
            KeepDamaged(files, fileName);
            files.Delete(fileName);
        }
    }

    private static void KeepDamaged(IStorage files, string fileName)
    {
        var copy = $"{fileName}.{DateTime.UtcNow:yyyyMMddHHmmss}.damaged";
        files.Copy(fileName, copy, overwrite: true);
        Log.Warning($"The save file {fileName} is damaged. {copy} is a copy of it.");
    }

    private void Write(IStorage files, string fileName, byte[] data)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                if (isBackup && files.Exists(fileName))
                {
                    files.Copy(fileName, fileName + BakFileExtensions, overwrite: true);
                }

                files.Replace(fileName, data);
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

    private T? LoadBackup(IStorage files, string fileName)
    {
        var backup = fileName + BakFileExtensions;
        if (!isBackup || files.ReadBytes(backup) is not { } data)
        {
            return null;
        }

        try
        {
            var record = folder.Format.Deserialize<T>(data);
            files.Copy(backup, fileName, overwrite: true);
            return record;
        }
        catch (FormatException exception) when (exception is not NewerDataException)
        {
            KeepDamaged(files, backup);
            files.Delete(backup);
            return null;
        }
    }
}
