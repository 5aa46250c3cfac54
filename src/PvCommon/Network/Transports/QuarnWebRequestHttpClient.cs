using GeneratedCommon;
using GeneratedCommon.Api;

namespace PvCommon.Http;

/// <summary>A transport that the frame loop watches. It ends on the caller's context.</summary>
public class QuarnWebRequestHttpClient(
    AdaptiveInterval? timeout = null, ICookieContainer? cookieContainer = null, IQuarnWebRequestHandlerFactory? handlerFactory = null, bool handleCookie = true)
    : HttpClientBase(timeout)
{
    private readonly IQuarnWebRequestHandlerFactory _handlerFactory = handlerFactory ?? new DefaultQuarnWebRequestHandlerFactory();

    public ICookieContainer CookieContainer { get; } = cookieContainer ?? new DefaultCookieContainerHolder();

    public override Task<byte[]> GetAsync(
        string url, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null) =>
        SendAsBytesAsync(HttpMethod.Get, url, null, headers, ct);

    public override Task<byte[]> PostAsync(
        string url, byte[]? content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null) =>
        SendAsBytesAsync(HttpMethod.Post, url, _handlerFactory.CreateUploadHandler(content ?? []), headers, ct);

    private async Task<byte[]> SendAsBytesAsync(
        HttpMethod method, string url, HttpContent? body, IReadOnlyDictionary<string, string>? headers, CancellationToken ct)
    {
        using var exchange = new HttpExchange(method, url, body, HttpExchange.CompleteHeaders(headers, handleCookie ? CookieContainer.GetCookieHeader(url) : ""))
        {
            MaxBytes = MaxResponseBytes,
            Sink = _handlerFactory.CreateDownloadHandler() ?? new(),
        };
        await exchange.PollAsync(Timeout, ct);
        exchange.ThrowIfError((int?)exchange.Status);
        var response = exchange.Body;
        OnResponse(response);
        if (handleCookie && exchange.SetCookies is not [])
        {
            CookieContainer.SetCookies(url, string.Join(',', exchange.SetCookies));
        }

        return response;
    }
}
