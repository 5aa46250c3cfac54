namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps one record of the present run.</summary>
public abstract class RunStorage<T>(string fileName, SaveFolder folder)
    : SaveDataStorage<T>(folder)
    where T : class
{
    public void Save(T record) => SaveStorage(fileName, record);

    public T? Read() => LoadStorage(fileName);

    /// <inheritdoc cref="SaveDataStorage{T}.LoadStorageIfReadable"/>
    public T? ReadIfReadable() => LoadStorageIfReadable(fileName);

    public void Delete() => DeleteStorage(fileName);

    /// <summary>Keeps the record under another name, where nobody looks for it.</summary>
    public void SetAside() => SetStorageAside(fileName);
}
