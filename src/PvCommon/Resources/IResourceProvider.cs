namespace PvCommon.Resource;

/// <summary>Loads assets by path.</summary>
public interface IResourceProvider : IDisposable
{
    /// <summary>Starts to load an asset; no task means that this provider doesn't have it.</summary>
    Task<T>? LoadAsync<T>(string path);

    /// <inheritdoc cref="LoadAsync"/>
    Task<IEnumerable<T>>? LoadAllAsync<T>(string path);
}
