namespace PvCommon.Loader;

/// <summary>The bytes of one loader, followed by those of the next.</summary>
public sealed class SplitedBinaryResourcesLoader(IResourceLoader<byte[]> loader, IResourceLoader<byte[]> nextLoader)
    : MergeResourceLoader<byte[]>(loader, nextLoader)
{
    protected override async Task<byte[]> Merge(Task<byte[]> t1, Task<byte[]> t2) => [.. (await t1).Concat(await t2)];
}
