using GeneratedCommon;
using PvCommon.Storage;
using Quarn;

namespace PvCommon.Loader.Quarn;

/// <summary>Makes a picture of a download; null where it is damaged or tiny.</summary>
public sealed class PixmapLoader(IResourceLoader<byte[]> loader, IResourceInfo info, IStorage? storage)
    : DeletableFilterResourceLoader<byte[], Texture?>(loader, info, storage)
{
    /// <summary>A picture no larger than this is taken for the sign of a missing one.</summary>
    private const int PlaceholderSize = 8;

    public override Task<Texture?> LoadAsync() => LoadUsableAsync(bytes =>
        PictureFile.Decode(ResourceInfo?.Url ?? "", bytes) is ({ Width: > PlaceholderSize } or { Height: > PlaceholderSize }) and var picture ? picture : null);
}
