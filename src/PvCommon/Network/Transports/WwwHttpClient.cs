/*
 * Sends requests through WwwExchange and keeps the cookies that come back. PostAsync does the work
 * for both verbs: it adds the jar's cookies to the headers, sends, reports the body to OnResponse
 * and then stores the new cookies.
 */
using System.Net;
using GeneratedCommon;
using GeneratedCommon.Api;

namespace PvCommon.Http;

/// <summary>An older transport that the frame loop watches. It puts cookies into the platform's jar without their attributes.</summary>
public class WwwHttpClient(AdaptiveInterval? timeout = null, CookieContainer? cookieContainer = null) : HttpCookieContainerClientBase(timeout, cookieContainer)
{
    /// <summary>
    /// The null content is what makes WwwExchange choose GET; an empty array would go out as a
    /// POST.
    /// </summary>
    public override Task<byte[]> GetAsync(
        string url, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null) =>
        PostAsync(url, (byte[]?)null, headers, ct, progress);

    public override async Task<byte[]> PostAsync(
        string url, byte[]? content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null)
    {
        var all = HttpExchange.CompleteHeaders(headers, new DefaultCookieContainerHolder(CookieContainer).GetCookieHeader(url));
        var (body, cookies) = await WwwExchange.SendAsync(this, url, content, all, ct).ConfigureAwait(false);
        OnResponse(body);
        // "a=1; Path=/x" is stored as "a=1".
        Array.ForEach(cookies, cookie => SetCookies(url, cookie.Split(';')[0]));
        return body;
    }
}
