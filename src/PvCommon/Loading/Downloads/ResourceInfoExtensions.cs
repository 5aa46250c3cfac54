using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader.Quarn;

/// <summary>Puts together the loaders that a description needs.</summary>
public static class ResourceInfoExtensions
{
    private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(60);

    /// <summary>A loader of a bundle, a picture or bytes; null for any other content type.</summary>
    public static IResourceLoader? GetLoader(this IResourceInfo info, IStorage? storage) => info.ContentType switch
    {
        MimeTypes.AssetBundle => new AssetBundleLoader(GetPathLoader(info, storage), info, storage as ILocalStorage),
        MimeTypes.Png or MimeTypes.Jpeg or MimeTypes.Gif => new PixmapLoader(info.GetBytesLoader(storage), info, storage),
        MimeTypes.OctetStream => info.GetBytesLoader(storage),
        _ => null,
    };

    /// <summary>With a storage, the download is checked against its hash and kept.</summary>
    public static IResourceLoader<byte[]> GetBytesLoader(this IResourceInfo info, IStorage? storage) =>
        storage is null ? CreateDownload(info) : new StoragedResourceLoader<byte[]>(CreateDownload(info), storage, new ThroughBinarySerializer());

    private static StoragedPathResourceLoader<byte[]> GetPathLoader(IResourceInfo info, IStorage? storage) =>
        new(CreateDownload(info), storage ?? throw new ArgumentNullException(nameof(storage)), new ThroughBinarySerializer());

    private static FetchlingLoader CreateDownload(IResourceInfo info) => new(info) { Timeout = Timeout };
}
