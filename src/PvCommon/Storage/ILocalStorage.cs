namespace PvCommon.Storage;

/// <summary>A storage that other code may reach through the file system.</summary>
public interface ILocalStorage : IStorage
{
    string BasePath { get; }
}
