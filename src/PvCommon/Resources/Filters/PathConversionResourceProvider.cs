namespace PvCommon.Resource;

/// <summary>Rewrites each path before the other provider sees it.</summary>
public sealed class PathConversionResourceProvider(IResourceProvider provider, Func<string, string> converter) : FilterResourceProvider(provider)
{
    public override Task<T>? LoadAsync<T>(string path) => base.LoadAsync<T>(converter(path));

    public override Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => base.LoadAllAsync<T>(converter(path));
}
