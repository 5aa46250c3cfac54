/*
 * Lets a function act as a loader; each load calls it anew with the description, which may be
 * null.
 */
using GeneratedCommon;

namespace PvCommon.Loader;

public sealed class DelegateResourceLoader<T>(Func<IResourceInfo?, Task<T>> loadAsyncFunc, ResourceInfo? info = null) : ResourceLoader<T>(info)
{
    public Func<IResourceInfo?, Task<T>> LoadAsyncFunc => loadAsyncFunc;

    public override Task<T> LoadAsync() => loadAsyncFunc(ResourceInfo);
}
