/*
 * Holds a resource's description unchecked and unchangeable; loaders take from it the address, the
 * expected digest and the size limit.
 */
using GeneratedCommon;

namespace PvCommon.Loader;

/// <inheritdoc cref="IResourceInfo"/>
public sealed class ResourceInfo(string? hash, string? version, string? url, int contentLength, string? contentType) : IResourceInfo
{
    public string? Version => version;

    public string? Hash => hash;

    public string? Url => url;

    public int ContentLength => contentLength;

    public string? ContentType => contentType;
}
