/*
 * Chains byte loaders by mutual recursion: parts a, b and c become a pair of a and the pair of b
 * and c. With fewer than two, First throws.
 */
namespace PvCommon.Loader;

public static class ResourceLoaderExtensions
{
    /// <summary>Joins two or more parts in their order.</summary>
    public static IResourceLoader<byte[]> Merge(this IEnumerable<IResourceLoader<byte[]>> loaders) => loaders.First().Merge(loaders.Skip(1));

    /// <inheritdoc cref="Merge(IEnumerable{IResourceLoader{byte[]}})"/>
    public static IResourceLoader<byte[]> Merge(this IResourceLoader<byte[]> loader, IEnumerable<IResourceLoader<byte[]>> loaders) =>
        new SplitedBinaryResourcesLoader(loader, loaders.Skip(1).Any() ? loaders.Merge() : loaders.First());
}
