using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>A folder of save files, and how they are written.</summary>
public sealed class SaveFolder
{
    private readonly IStorage _storage;
    private readonly SaveQueue _queue;

    public SaveFolder(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
        : this(storage, new SaveFormat(serializer, cipher), new SaveQueue())
    {
    }

    private SaveFolder(IStorage storage, SaveFormat format, SaveQueue queue) => (_storage, Format, _queue) = (storage, format, queue);

    public SaveFormat Format { get; }

    public bool IsClosed => _queue.IsClosed;

    /// <summary>The files on the disk. Unless that is failing, all saves are written.</summary>
    public IStorage Files
    {
        get
        {
            _queue.CatchUp();
            return _storage;
        }
    }

    /// <summary>Its saves keep their order with those of this folder.</summary>
    public SaveFolder OpenFolder(string name) => new(_storage.OpenFolder(name), Format, _queue);

    /// <inheritdoc cref="SaveQueue.CatchUp"/>
    public void CatchUp() => _queue.CatchUp();

    /// <inheritdoc cref="SaveQueue.Finish"/>
    public void Finish() => _queue.Finish();

    /// <inheritdoc cref="SaveQueue.Close"/>
    public void Close() => _queue.Close();

    /// <inheritdoc cref="SaveQueue.WriteAtOnce"/>
    public void WriteAtOnce(Action save) => _queue.WriteAtOnce(save);

    /// <summary>Takes down a record as it is now. The file follows in the background.</summary>
    /// <param name="fileName">The file.</param>
    /// <param name="record">Its new content.</param>
    /// <param name="backupName">Where its old content goes, if that is kept.</param>
    internal void Write<T>(string fileName, T? record, string? backupName)
    {
        var data = Format.Pack(record);
        _queue.Add(new(fileName, data, () =>
        {
            if (backupName is not null)
            {
                _storage.ChangeSave(backupName, () => _storage.CopyIfFile(fileName, backupName));
            }

            _storage.ChangeSave(fileName, () => _storage.Replace(fileName, Format.Seal<T>(data)));
        }));
    }

    /// <summary>What a file holds, or will hold once the disk works again; null when there is none.</summary>
    /// <inheritdoc cref="SaveFileExtensions.ReadSave" path="/exception"/>
    internal byte[]? Read<T>(string fileName) => FindWaiting(fileName) switch
    {
        null => _storage.ReadSave(fileName),
        { Record: { } record } => Format.Seal<T>(record),
        _ => null,
    };

    internal bool Exists(string fileName) => FindWaiting(fileName) is { } change ? change.Record is not null : _storage.Exists(fileName);

    internal void Delete(string fileName) => Remove(fileName, () => _storage.Delete(fileName));

    internal void SetAside(string fileName) => Remove(fileName, () => _storage.SetAside(fileName));

    private void Remove(string fileName, Action remove)
    {
        _queue.Add(new(fileName, record: null, () => _storage.ChangeSave(fileName, remove)));
        _queue.CatchUp();
    }

    private SaveChange? FindWaiting(string fileName)
    {
        _queue.CatchUp();
        return _queue.FindLast(fileName);
    }
}
