using Quarn;

namespace PvCommon.Resource;

/// <summary>The resources that the program itself brings, below a folder.</summary>
public sealed class QuarnResourcesResourceProvider : IResourceProvider
{
    public string? RootPath { get; set; }

    public string GetFullPath(string path) => RootPath is null ? path : Path.Combine(RootPath, path).Replace('\\', '/');

    public Task<T>? LoadAsync<T>(string path) => LoadAll<T>(path) is [var first, ..] ? Task.FromResult(first) : null;

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => LoadAll<T>(path) is { Length: > 0 } all ? Task.FromResult(all.AsEnumerable()) : null;

    public void Dispose()
    {
    }

    private T[] LoadAll<T>(string path) => [.. World.Current.Resources.FindAll(GetFullPath(path), typeof(T))?.Cast<T>() ?? []];
}
