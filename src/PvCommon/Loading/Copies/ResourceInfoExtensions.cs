using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Where the copy of a resource lies in a storage. The names come from a server, so those that lead elsewhere are refused.</summary>
public static class ResourceInfoExtensions
{
    /// <summary>The folder that all versions share: the last segment of the address.</summary>
    public static string ToFolderPath(this IResourceInfo resourceInfo)
    {
        var name = (resourceInfo.Url ?? "").Split('?')[0].Split('/')[^1];
        return IsPlainName(name) ? name : throw new ResourceLoaderException("The address must end in the plain name of a file.", resourceInfo.Url);
    }

    public static string ToFilePath(this IResourceInfo resourceInfo) => (resourceInfo.Hash ?? "").All(char.IsAsciiHexDigit)
        ? $"{resourceInfo.ToFolderPath()}/{resourceInfo.Hash}.cache"
        : throw new ResourceLoaderException("The hash must consist of hexadecimal digits.", resourceInfo.Url);

    public static bool IsCached(this IResourceInfo info, IStorage storage) => storage.Exists(info.ToFilePath());

    /// <summary>Some systems drop dots and blanks at the end of a name.</summary>
    internal static bool IsPlainName(string name) => name.TrimEnd('.', ' ').Length > 0 && !name.Any(static c => c is '\\' or ':' || char.IsControl(c));
}
