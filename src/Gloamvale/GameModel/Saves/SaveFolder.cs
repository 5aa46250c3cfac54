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

    /// <summary>The files as they are once all saves are written.</summary>
    public IStorage Files
    {
        get
        {
            Finish();
            return _storage;
        }
    }

    /// <summary>Its saves keep their order with those of this folder.</summary>
    public SaveFolder OpenFolder(string name) => new(_storage.OpenFolder(name), Format, _queue);

    /// <summary>Leaves a file to the background. The action gets the folder to write to.</summary>
    public void Write(string fileName, Action<IStorage> write) => _queue.Add(fileName, () => write(_storage));

    /// <inheritdoc cref="SaveQueue.Finish"/>
    public void Finish() => _queue.Finish();
}
