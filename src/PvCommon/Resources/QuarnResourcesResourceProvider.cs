using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>The resources that the program itself brings, below a folder.</summary>
public sealed class QuarnResourcesResourceProvider : IResourceProvider
{
    public string? RootPath { get; set; }

    public string GetFullPath(string path) => RootPath is null ? path : Path.Combine(RootPath, path).Replace('\\', '/');

    public Task<T>? LoadAsync<T>(string path) => LoadAll<T>(path) is [var first, ..] ? Task.FromResult(first) : null;

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => LoadAll<T>(path) is { Length: > 0 } all ? Task.FromResult(all.AsEnumerable()) : null;

    /// <summary>The same load for a type that is known only at run time.</summary>
    public Task<object>? LoadAsyncInternal(string path, Type type) => FindAll(path, type) is [var first, ..] ? Task.FromResult(first) : null;

    /// <inheritdoc cref="LoadAsyncInternal"/>
    public Task<IEnumerable<object>>? LoadAllAsyncInternal(string path, Type type) =>
        FindAll(path, type) is { Count: > 0 } all ? Task.FromResult(all.AsEnumerable()) : null;

    public void Dispose()
    {
    }

    private T[] LoadAll<T>(string path) => [.. FindAll(path, typeof(T)).Cast<T>()];

    private IReadOnlyList<object> FindAll(string path, Type type) => World.Current.Resources.FindAll(GetFullPath(path), type) ?? [];
}
