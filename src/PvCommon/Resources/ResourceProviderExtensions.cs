using PvCommon.Loader;

namespace PvCommon.Resource;

public static class ResourceProviderExtensions
{
    /// <summary>Loads an asset that has to be there: every failure becomes an error that names the path.</summary>
    public static async Task<T> LoadAsync<T>(string path, Func<string, Task<T>?> loadAsync)
        where T : class
    {
        try
        {
            return await (loadAsync(path) ?? throw new ResourceLoaderException("リソースが見つかりませんでした。", path));
        }
        catch (Exception exception)
        {
            throw new ResourceLoaderException(exception.Message, path, exception);
        }
    }
}
