using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps one record of the present run.</summary>
public abstract class RunStorage<T>(string fileName, IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
    : SaveDataStorage<T>(storage, serializer, cipher)
    where T : class
{
    public void Save(T record) => SaveStorage(fileName, record);

    public T? Read() => LoadStorage(fileName);

    public bool Exists() => ExistsStorage(fileName);

    public void Delete() => DeleteStorage(fileName);
}
