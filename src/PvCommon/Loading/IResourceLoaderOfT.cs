/*
 * Answers the untyped load by awaiting the typed one.
 */
namespace PvCommon.Loader;

/// <inheritdoc/>
public interface IResourceLoader<T> : IResourceLoader
{
    new Task<T> LoadAsync();

    async Task<object?> IResourceLoader.LoadAsync() => await LoadAsync();
}
