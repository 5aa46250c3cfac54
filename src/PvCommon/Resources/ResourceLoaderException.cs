namespace PvCommon.Loader;

/// <summary>A resource could not be loaded.</summary>
public sealed class ResourceLoaderException : Exception
{
    public ResourceLoaderException(string message, string? url)
        : base($"{message}\n{url}") => Url = url;

    public ResourceLoaderException(string message, string? url, Exception innerException)
        : base(message, innerException) => Url = url;

    /// <summary>The path or address as the loader was given it.</summary>
    public string? Url { get; }
}
