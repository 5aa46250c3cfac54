/*
 * Names the content types that ResourceLink assigns by file ending; as constants they also work in
 * attributes and patterns.
 */
namespace GeneratedCommon;

public static class MimeTypes
{
    public const string AssetBundle = "application/vnd.quarn";
    public const string Png = "image/png";
    public const string Jpeg = "image/jpeg";
    public const string Gif = "image/gif";
    public const string OctetStream = "application/octet-stream";
}
