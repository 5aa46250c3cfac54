using GeneratedCommon.Api;

namespace PvCommon.Http;

/// <summary>What the two older transports share.</summary>
internal static class WwwExchange
{
    /// <summary>Sends a GET where there is no body, and ends on a worker thread.</summary>
    public static async Task<WwwResult> SendAsync(
        HttpClientBase client, string url, byte[]? content, Dictionary<string, string> headers, CancellationToken ct)
    {
        using var exchange = new HttpExchange(content is null ? HttpMethod.Get : HttpMethod.Post, url, new ByteArrayContent(content ?? []), headers)
        {
            MaxBytes = client.MaxResponseBytes,
        };
        await exchange.PollAsync(client.Timeout, ct).ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        exchange.ThrowIfError(exchange.StatusLine);
        return new(exchange.Body, [.. exchange.SetCookies.SelectMany(Cookies.CookieString.SplitHeader)]);
    }

    public readonly record struct WwwResult(byte[] Body, string[] SetCookies);
}
