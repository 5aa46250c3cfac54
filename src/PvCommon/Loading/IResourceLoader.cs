using GeneratedCommon;

namespace PvCommon.Loader;

/// <summary>Fetches one described resource, anew at every call.</summary>
public interface IResourceLoader
{
    IResourceInfo? ResourceInfo { get; }

    Task<object?> LoadAsync();
}
