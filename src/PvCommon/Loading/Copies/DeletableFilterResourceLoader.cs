using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader.Quarn;

/// <summary>Makes something of a stored download, and fetches it anew where it is of no use.</summary>
public abstract class DeletableFilterResourceLoader<TIn, TOut>(IResourceLoader<TIn> loader, IResourceInfo info, IStorage? storage)
    : FilterResourceLoader<TIn, TOut>(loader)
{
    public const int RetryMax = 5;

    protected StoragedResourceDeleter Deleter { get; } = new(info, storage);

    /// <summary>Null after <see cref="RetryMax"/> downloads of which <paramref name="open"/> could make nothing.</summary>
    protected async Task<TOut?> LoadUsableAsync(Func<TIn, TOut?> open)
    {
        for (var tries = 0; tries < RetryMax; tries++)
        {
            if (open(await Loader.LoadAsync()) is { } usable)
            {
                return usable;
            }

            Deleter.Delete();
        }

        return default;
    }
}
