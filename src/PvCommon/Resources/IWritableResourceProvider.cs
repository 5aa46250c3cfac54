namespace PvCommon.Resource;

/// <summary>A provider that also keeps what it is given.</summary>
public interface IWritableResourceProvider : IResourceProvider
{
    /// <summary>Ends when the object can be loaded from this path.</summary>
    Task WriteAsync(string path, object? obj);
}
