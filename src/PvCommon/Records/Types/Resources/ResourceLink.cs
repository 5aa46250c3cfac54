/*
 * Carries the stored details of one download and offers them as an IResourceInfo. ContentType
 * isn't stored but worked out from Url on each call, so it follows a changed Url; a null Url or an
 * unlisted ending gives null.
 */
namespace GeneratedCommon.CommonTypes.Resources;

/// <summary>A file that a server offers.</summary>
[Record, Fast]
public sealed partial class ResourceLink : IResourceInfo
{
    [Field(0)] public string? Version { get; set; }

    [Field(1)] public string? Hash { get; set; }

    [Field(2)] public string? Url { get; set; }

    [Field(3)] public int ContentLength { get; set; }

    /// <summary>Goes by the ending of the address.</summary>
    public string? ContentType => Path.GetExtension(Url) switch
    {
        ".png" => MimeTypes.Png,
        ".gif" => MimeTypes.Gif,
        ".jpeg" => MimeTypes.Jpeg,
        ".quarn3d" => MimeTypes.AssetBundle,
        ".mp4" or ".usm" or ".acb" => MimeTypes.OctetStream,
        _ => null,
    };
}
