using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>How the game treats each of its files: failures name the file, and nothing unknown is overwritten.</summary>
internal static class SaveFileExtensions
{
    private const int Attempts = 10;

    /// <summary>Null when there is no file.</summary>
    /// <exception cref="FormatException">A folder lies in its place.</exception>
    /// <exception cref="SaveFileException">It can't be opened.</exception>
    public static byte[]? ReadSave(this IStorage files, string fileName)
    {
        try
        {
            return files.IsFolder(fileName) ? throw new FormatException($"{fileName} is a folder.") : files.ReadBytes(fileName);
        }
        catch (Exception exception) when (SaveFileException.IsCause(exception))
        {
            throw new SaveFileException(files.GetPath(fileName), exception);
        }
    }

    /// <summary>Writes, renames or deletes a file. A folder in its place is set aside first.</summary>
    /// <exception cref="AggregateException">It holds the <see cref="SaveFileException"/> of the last attempt.</exception>
    public static void ChangeSave(this IStorage files, string fileName, Action change)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                if (files.IsFolder(fileName))
                {
                    files.SetAside(fileName);
                }

                change();
                return;
            }
            catch (Exception exception) when (attempt == Attempts)
            {
                throw new AggregateException($"Saving failed. :{fileName}", new SaveFileException(files.GetPath(fileName), exception) { IsSaving = true });
            }
            catch (Exception)
            {
                // Virus scanners and backup programs hold new files for a moment.
                Thread.Sleep(10);
            }
        }
    }

    public static void CopyIfFile(this IStorage files, string fileName, string copyName)
    {
        if (files.Exists(fileName) && !files.IsFolder(fileName))
        {
            files.Copy(fileName, copyName, overwrite: true);
        }
    }

    /// <summary>Gives a file a name under which nobody looks for it. That needs no room on the disk.</summary>
    public static void SetAside(this IStorage files, string fileName)
    {
        if (!files.Exists(fileName))
        {
            return;
        }

        var stem = $"{fileName}.{DateTime.UtcNow:yyyyMMddHHmmss}";
        var newName = $"{stem}.damaged";
        for (var number = 2; files.Exists(newName); number++)
        {
            newName = $"{stem}-{number}.damaged";
        }

        files.Move(fileName, newName);
        Log.Warning($"The save file {fileName} can't be used. It was kept as {newName}.");
    }

    private static bool IsFolder(this IStorage files, string name) => files.GetFolders().Contains(name);

    private static string GetPath(this IStorage files, string fileName) => files is ILocalStorage local ? Path.Combine(local.BasePath, fileName) : fileName;
}
