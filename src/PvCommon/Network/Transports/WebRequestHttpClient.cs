/*
 * Sends GET and POST requests and returns the body of a 200 answer. Both public methods build an
 * exchange with CreateRequest, which adds the cookies kept for the address, and pass it to
 * SendAsBytesAsync, which sets the time limit, stores new cookies and checks the status. The
 * cookie jar and the adaptive timeout belong to the client, so one answer affects the requests
 * after it.
 */
using System.Net;
using System.Runtime.ExceptionServices;
using PvCommon.Http;

namespace GeneratedCommon.Api;

/// <summary>The transport that needs no frame loop. A failed POST is told as the library's own error, a failed GET as the platform's.</summary>
public class WebRequestHttpClient(AdaptiveInterval? timeout = null, string? proxy = null, CookieContainer? cookieContainer = null)
    : HttpCookieContainerClientBase(timeout, cookieContainer)
{
    public IWebProxy? Proxy { get; set; } = string.IsNullOrEmpty(proxy) ? null : new WebProxy(proxy);

    public override async Task<byte[]> GetAsync(
        string url, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null)
    {
        using var exchange = CreateRequest(HttpMethod.Get, url, null, headers);
        return await SendAsBytesAsync(exchange, ct).ConfigureAwait(false);
    }

    public override async Task<byte[]> PostAsync(
        string url, byte[]? content, IReadOnlyDictionary<string, string>? headers = null, CancellationToken ct = default, IProgress<float>? progress = null)
    {
        using var exchange = CreateRequest(HttpMethod.Post, url, new ByteArrayContent(content ?? []), headers);
        try
        {
            return await SendAsBytesAsync(exchange, ct).ConfigureAwait(false);
        }
        catch (HttpRequestException exception) when (exception.StatusCode is { } status)
        {
            // A status means that the server did answer, so the timeout isn't incremented on this
            // path.
            throw exchange.CreateUnexpected(status, exception);
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or TimeoutException)
        {
            // The filter lets a cancellation by the caller pass, so that doesn't touch the
            // timeout.
            Timeout.Increment();
            throw exchange.CreateNoAnswer(exception);
        }
    }

    private HttpExchange CreateRequest(HttpMethod method, string url, HttpContent? body, IReadOnlyDictionary<string, string>? headers) =>
        new(method, url, body, HttpExchange.CompleteHeaders(headers, CookieContainer.GetCookieHeader(new Uri(url))))
        {
            MaxBytes = MaxResponseBytes,
            Proxy = Proxy,
        };

    private async Task<byte[]> SendAsBytesAsync(HttpExchange exchange, CancellationToken ct)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(ct);
        limit.CancelAfter(Timeout.Current);
        await exchange.SendAsync(limit.Token).ConfigureAwait(false);
        // Has to come before the error check: the caller's cancellation also cancels the linked
        // source and would be reported there as a timeout.
        ct.ThrowIfCancellationRequested();
        if (exchange.Error is { } error)
        {
            ExceptionDispatchInfo.Throw(limit.IsCancellationRequested ? new TimeoutException($"{exchange.Url} has not answered in time.", error) : error);
        }

        // Stored before the status is checked, so an answer that ends in an exception still leaves
        // its cookies.
        Array.ForEach(exchange.SetCookies, cookie => CookieContainer.SetCookies(new Uri(exchange.Url), cookie));
        if (exchange.Status >= HttpStatusCode.MultipleChoices)
        {
            throw exchange.CreateStatusError();
        }

        Timeout.Reset();
        // A 204 passes the check above and resets the timeout, since the server answered, but is
        // still refused here.
        if (exchange.Status != HttpStatusCode.OK)
        {
            throw exchange.CreateUnexpected(exchange.Status, null);
        }

        var body = exchange.Body;
        OnResponse(body);
        return body;
    }
}
