using GeneratedCommon.Tasks;
using PvCommon.Resource;

namespace Pelvane.Gloamvale;

/// <summary>The game's assets below one folder, loaded before the call returns.</summary>
public sealed class AssetBundleResourceProvider : IResourceProvider
{
    public string? RootPath { get; set; }

    public string GetFullPath(string path) => RootPath is null ? path : $"{RootPath}/{path}";

    public Task<T>? LoadAsync<T>(string path) => AssetBundleAssetLoader.TryLoadAsync(GetFullPath(path), typeof(T))?.OnSuccess(static asset => (T)asset);

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) =>
        AssetBundleAssetLoader.FindAll(GetFullPath(path), typeof(T)) is { Count: > 0 } assets ? Task.FromResult(assets.Cast<T>()) : null;

    public void Dispose()
    {
    }
}
