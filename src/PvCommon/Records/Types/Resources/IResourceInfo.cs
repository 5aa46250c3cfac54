namespace GeneratedCommon;

/// <summary>Describes something that can be downloaded.</summary>
public interface IResourceInfo
{
    string? Version { get; }

    /// <summary>The content's whole SHA-256 or MD5 digest in hexadecimal digits.</summary>
    string? Hash { get; }

    string? Url { get; }

    /// <summary>In bytes; 0 where it is unknown.</summary>
    int ContentLength { get; }

    string? ContentType { get; }
}
