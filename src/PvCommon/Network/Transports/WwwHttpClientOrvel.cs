/*
 * Sends requests through WwwExchange with a cookie jar that the caller may pass in and so share
 * between clients. PostAsync serves both verbs: it reads the jar before sending, and fills it from
 * the answer after OnResponse has seen the body.
 */
using System.Diagnostics;
using GeneratedCommon;
using GeneratedCommon.Api;
using PvCommon.Http.Cookies;

namespace PvCommon.Http;

/// <summary>An older transport that the frame loop watches. It has the library's own jar, and calls every body JSON.</summary>
public class WwwHttpClientOrvel : HttpClientBase
{
    public WwwHttpClientOrvel(AdaptiveInterval? timeout = null, CookieContainer? cookieContainer = null)
        : base(timeout)
    {
        CookieContainer = cookieContainer ?? new();
        Trace.WriteLine("WwwHttpClient ORVEL版利用");
    }

    public CookieContainer CookieContainer { get; }

    /// <summary>
    /// Null content, unlike an empty array, makes WwwExchange send a GET.
    /// </summary>
    public override Task<byte[]> GetAsync(
        string url, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null) =>
        PostAsync(url, (byte[]?)null, headers, ct, progress);

    public override async Task<byte[]> PostAsync(
        string url, byte[]? content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null)
    {
        var all = HttpExchange.CompleteHeaders(headers, CookieContainer.GetCookieHeader(new Uri(url)));
        // Set after the headers are completed, so it replaces a content type that the caller gave,
        // and a GET carries it too.
        all[HttpExchange.ContentType] = HttpExchange.Json;
        var (body, cookies) = await WwwExchange.SendAsync(this, url, content, all, ct).ConfigureAwait(false);
        OnResponse(body);
        CookieContainer.SetCookies(new Uri(url), cookies);
        return body;
    }
}
