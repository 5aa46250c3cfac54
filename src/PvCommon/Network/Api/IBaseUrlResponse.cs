namespace GeneratedCommon;

/// <summary>A response that may send the client to another server.</summary>
public interface IBaseUrlResponse
{
    string? BaseUrl { get; }
}
