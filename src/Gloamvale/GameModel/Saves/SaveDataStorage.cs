using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;
using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale;

/// <summary>Keeps records in files that are whole whatever happens to the program.</summary>
/// <remarks>Saving and deleting never throw: a disk that fails is reported, and the changes wait until it works again.</remarks>
public abstract class SaveDataStorage<T>(SaveFolder folder, bool isBackup = false)
    where T : class
{
    public const string BakFileExtensions = ".bak";

    /// <summary>What a file with this record would hold.</summary>
    public static byte[] SerializeStorage(SaveFormat format, T record) => format.Serialize(record);

    /// <inheritdoc cref="SaveFormat.Deserialize" path="/exception"/>
    public static T? DeserializeStorage(SaveFormat format, byte[] data) => format.Deserialize<T>(data);

    /// <summary>Reads plain JSON. The binary format of the files doesn't survive as text.</summary>
    protected static T? DeserializeFromString(string? text) => DeserializeFromString<T>(text);

    /// <inheritdoc cref="DeserializeFromString(string?)"/>
    protected static TOther? DeserializeFromString<TOther>(string? text) => JsonSerializerFactory.Deserialize<TOther>(text);

    protected byte[] SerializeStorage(T record) => SerializeStorage(folder.Format, record);

    protected T? DeserializeStorage(byte[] data) => DeserializeStorage(folder.Format, data);

    protected void SaveStorage(string fileName, T? record) => folder.Write(fileName, record, isBackup ? fileName + BakFileExtensions : null);

    /// <summary>The record; its backup if it is damaged or missing; null if there is none.</summary>
    /// <exception cref="DamagedSaveException">There is nothing that can be read.</exception>
    /// <exception cref="NewerDataException">A newer version has written it.</exception>
    /// <exception cref="SaveFileException">The file can't be opened.</exception>
    protected T? LoadStorage(string fileName)
    {
        FormatException? damage = null;
        foreach (var copy in GetCopies(fileName))
        {
            try
            {
                if (folder.Read<T>(copy) is { } data)
                {
                    return DeserializeStorage(data);
                }
            }
            catch (FormatException exception) when (exception is not NewerDataException)
            {
                damage ??= exception;
                folder.SetAside(copy);
            }
        }

        return damage is null ? null : throw new DamagedSaveException($"The save file {fileName} is damaged. It was kept under another name.", damage);
    }

    /// <summary>For records that the game can do without: one that it doesn't understand is set aside and counts as missing.</summary>
    /// <exception cref="SaveFileException">The file can't be opened.</exception>
    protected T? LoadStorageIfReadable(string fileName)
    {
        try
        {
            return LoadStorage(fileName);
        }
        catch (Exception exception) when (exception is DamagedSaveException or NewerDataException)
        {
            folder.SetAside(fileName);
            return null;
        }
    }

    protected bool ExistsStorage(string fileName) => GetCopies(fileName).Any(folder.Exists);

    protected void DeleteStorage(string fileName)
    {
        // The backup goes first: left alone, it would count as the file.
        foreach (var copy in GetCopies(fileName).Reverse())
        {
            folder.Delete(copy);
        }
    }

    protected void SetStorageAside(string fileName) => folder.SetAside(fileName);

    protected IEnumerable<string> GetStorageFiles() => folder.Files.GetFiles();

    private IEnumerable<string> GetCopies(string fileName) => isBackup ? [fileName, fileName + BakFileExtensions] : [fileName];
}
