using System.Text;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;
using PvCommon.Http;

namespace GeneratedCommon.Api;

/// <summary>The client of a real server.</summary>
/// <param name="baseUrl">What stands before each path.</param>
/// <param name="secureBaseUrl">Takes its place in secure calls, while <see cref="IsSecure"/> is on.</param>
/// <param name="client">The transport; it is never disposed here.</param>
/// <param name="serializer">The format of requests and responses.</param>
public class ApiClient(string baseUrl, string secureBaseUrl, HttpClientBase client, ISerializerFactory serializer) : ApiClientBase
{
    /// <summary>How much of a body an error's message quotes.</summary>
    private const int QuotedBytes = 1000;

    private string _secureBaseUrl = secureBaseUrl;

    public ApiClient(string baseUrl, HttpClientBase client, ISerializerFactory serializer)
        : this(baseUrl, ToSecure(baseUrl), client, serializer)
    {
    }

    public string BaseUrl { get; private set; } = baseUrl;

    public bool IsSecure { get; set; }

    public void SetBaseUrl(string baseUrl) => SetBaseUrl(baseUrl, ToSecure(baseUrl));

    public void SetBaseUrl(string baseUrl, string secureBaseUrl) => (BaseUrl, _secureBaseUrl) = (baseUrl, secureBaseUrl);

    /// <summary>Ends as soon as the server's own address answers.</summary>
    public async Task CheckHealthAsync(int retryCount, TimeSpan interval)
    {
        for (var i = 0; i < retryCount; i++)
        {
            try
            {
                await client.GetAsync(BaseUrl).ConfigureAwait(false);
                return;
            }
            catch (Exception)
            {
                await Task.Delay(interval).ConfigureAwait(false);
            }
        }

        throw new TimeoutException("health checking failed");
    }

    /// <summary>Takes a whole address, or a path below the server's.</summary>
    protected override async Task<object?> GetInternal(
        string url, Type responseType, bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress)
    {
        url = url.StartsWith('/') ? Join(url, isSecure) : url;
        return DeserializeFromBytes(responseType, url, await client.GetAsync(url, headers, ct).ConfigureAwait(false));
    }

    protected override async Task<object?> PostInternal(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress)
    {
        var url = Join(relativeUrl, isSecure);
        return DeserializeFromBytes(responseType, url, await client.PostAsync(url, serializer.SerializeToBytes(request), headers, ct).ConfigureAwait(false));
    }

    private static string ToSecure(string url) => url.Replace("http:", "https:", StringComparison.Ordinal);

    private static string Quote(ReadOnlySpan<byte> text) =>
        text.Length > QuotedBytes ? Encoding.UTF8.GetString(text[..QuotedBytes]) + "…" : Encoding.UTF8.GetString(text);

    private static HttpClientException ToHttpClientException(byte[] body, Exception error, string url) => new(
        error is JsonDeserializerException { Diagnostics: var at }
            ? $"row: {at.Location.Row}, col: {at.Location.Column}, span: {Quote(body.AsSpan(at.Begin..at.End))}, keys: {string.Join('/', at.Keys)}\n{Quote(body)}"
            : $"Invalid Response.\nResponse Body:'{Quote(body)}'",
        url,
        HttpClientExceptionType.Others,
        error,
        canRetry: false);

    /// <summary>A path that began otherwise could lead to another host.</summary>
    private string Join(string path, bool isSecure)
    {
        var url = path.StartsWith('/')
            ? (IsSecure && isSecure ? _secureBaseUrl : BaseUrl) + path
            : throw new ArgumentException($"The path '{path}' must begin with a slash.", nameof(path));
        ServerAddress.Check(url);
        return url;
    }

    private object? DeserializeFromBytes(Type responseType, string url, byte[] body)
    {
        if (ErrorHandler is { } handler && handler.HasError(body))
        {
            throw handler.ToException(body) ?? ToHttpClientException(body, new InvalidDataException("The server reports an error without naming it."), url);
        }

        try
        {
            return serializer.DeserializeFromBytes(body, responseType);
        }
        catch (Exception exception) when (exception is JsonDeserializerException or NewerDataException)
        {
            throw ToHttpClientException(body, exception, url);
        }
    }
}
