namespace GeneratedCommon.Api;

/// <summary>Hands every call to another client, which it never disposes. Without one it answers null.</summary>
public class RecursiveApiClient(ApiClientBase? inner = null) : ApiClientBase
{
    protected override Task<object?> GetInternal(
        string url, Type responseType, bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress) =>
        inner?.Get(url, responseType, isSecure, headers, ct, progress) ?? Task.FromResult<object?>(null);

    protected override Task<object?> PostInternal(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress) =>
        inner?.Post(methodName, relativeUrl, request, requestType, responseType, isSecure, headers, ct, progress) ?? Task.FromResult<object?>(null);
}
