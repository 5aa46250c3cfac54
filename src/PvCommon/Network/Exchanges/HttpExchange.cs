using System.IO.Compression;
using System.Net;
using System.Net.Http.Headers;
using System.Runtime.CompilerServices;
using GeneratedCommon.Api;

namespace PvCommon.Http;

/// <summary>One request and its answer. Every transport and every download goes through it.</summary>
internal sealed class HttpExchange : IDisposable
{
    public const string ContentType = "Content-Type";
    public const string Cookie = "Cookie";
    public const string Json = "application/json";

    private const string UnexpectedStatus = "想定外の通信エラー status: ";
    private const string OutOfSignal = "電波が届かない環境にいます。電波状況を確認してください。";

    private static readonly HttpMessageInvoker Local = CreateInvoker(useProxy: false);
    private static readonly HttpMessageInvoker Remote = CreateInvoker(useProxy: true);
    private static readonly ConditionalWeakTable<IWebProxy, HttpMessageInvoker> ByProxy = [];

    private readonly HttpRequestMessage _request;
    private readonly CancellationTokenSource _abort = new();
    private long _received;
    private long? _length;

    /// <summary>Builds the request, and fails for an unsafe address or a header that can't be sent.</summary>
    public HttpExchange(HttpMethod method, string url, HttpContent? body, IReadOnlyDictionary<string, string>? headers)
    {
        Url = url;
        _request = new HttpRequestMessage(method, ServerAddress.Check(url)) { Content = body };
        foreach (var (name, value) in headers ?? new Dictionary<string, string>())
        {
            if (name.Equals(ContentType, StringComparison.OrdinalIgnoreCase))
            {
                (_request.Content ??= new ByteArrayContent([])).Headers.ContentType = MediaTypeHeaderValue.Parse(value);
            }
            else
            {
                _request.Headers.Add(name, value);
            }
        }
    }

    public string Url { get; }

    /// <summary>How long the body may be, once it is unpacked.</summary>
    public required int MaxBytes { get; init; }

    public DownloadHandler Sink { get; init; } = new();

    public IWebProxy? Proxy { get; init; }

    /// <summary>Null as long as no server has answered.</summary>
    public HttpStatusCode? Status { get; private set; }

    public string? StatusLine { get; private set; }

    /// <summary>Each cookie that the answer sets, with its attributes.</summary>
    public string[] SetCookies { get; private set; } = [];

    /// <summary>Why there is no answer, or no whole body.</summary>
    public Exception? Error { get; private set; }

    /// <summary>The bytes of the body that have come so far.</summary>
    public long Received => Interlocked.Read(ref _received);

    /// <summary>From 0 to 1; it stays 0 while the length is unknown.</summary>
    public float Progress => _length is > 0 and var length ? (float)Received / length : 0;

    public byte[] Body => Sink is IDownloadData data ? data.CurrentData : Sink.GetData();

    /// <summary>A copy of the caller's headers, with the cookies if there are any, and with a content type.</summary>
    public static Dictionary<string, string> CompleteHeaders(IReadOnlyDictionary<string, string>? headers, string cookies)
    {
        var all = new Dictionary<string, string>(headers ?? new Dictionary<string, string>(), StringComparer.OrdinalIgnoreCase);
        all.TryAdd(ContentType, Json);
        if (cookies.Length > 0)
        {
            all[Cookie] = cookies;
        }

        return all;
    }

    /// <summary>Ends when the exchange has. What went wrong is in <see cref="Error"/>, not in the task.</summary>
    public async Task SendAsync(CancellationToken ct = default)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(ct, _abort.Token);
        try
        {
            var invoker = Proxy is not null ? ByProxy.GetValue(Proxy, static proxy => CreateInvoker(useProxy: true, proxy))
                : _request.RequestUri!.IsLoopback ? Local
                : Remote;
            using var response = await invoker.SendAsync(_request, end.Token).ConfigureAwait(false);
            StatusLine = $"HTTP/{response.Version} {(int)response.StatusCode} {response.ReasonPhrase}";
            SetCookies = response.Headers.TryGetValues("Set-Cookie", out var lines) ? [.. lines] : [];
            Status = response.StatusCode;
            if (Status == HttpStatusCode.OK)
            {
                await ReceiveAsync(response.Content, end.Token).ConfigureAwait(false);
            }
        }
        catch (Exception exception)
        {
            Error = exception;
        }
    }

    /// <summary>Only the status 200 with its whole body is a success.</summary>
    /// <param name="status">The status as the message shall name it.</param>
    public void ThrowIfError(object? status)
    {
        if (Status is null)
        {
            throw CreateNoAnswer(Error);
        }

        if (Status != HttpStatusCode.OK)
        {
            throw CreateUnexpected(status, CreateStatusError());
        }

        if (Error is not null)
        {
            throw new HttpClientException(Error.Message, Url, HttpClientExceptionType.Others, null, canRetry: true);
        }
    }

    public HttpRequestException CreateStatusError() => new(StatusLine, null, Status);

    public HttpClientException CreateUnexpected(object? status, Exception? cause) =>
        new(UnexpectedStatus + status, Url, HttpClientExceptionType.UnexpectedConnection, cause, canRetry: false);

    public HttpClientException CreateNoAnswer(Exception? cause) =>
        new(OutOfSignal, Url, HttpClientExceptionType.OutOfSignalArea, cause, canRetry: true);

    /// <summary>Breaks the exchange off if it still runs.</summary>
    public void Dispose() => _abort.Cancel();

    /// <summary>A redirection would turn a POST into a GET, so none is followed.</summary>
    private static HttpMessageInvoker CreateInvoker(bool useProxy, IWebProxy? proxy = null) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = useProxy, Proxy = proxy });

    private async Task ReceiveAsync(HttpContent content, CancellationToken ct)
    {
        var stream = await content.ReadAsStreamAsync(ct).ConfigureAwait(false);
        var isPacked = content.Headers.ContentEncoding.SequenceEqual(["gzip"]);
        using var body = isPacked ? new GZipStream(stream, CompressionMode.Decompress) : stream;
        if (!isPacked && content.Headers.ContentLength is { } length)
        {
            CheckLength(length);
            _length = length;
            Sink.ReceiveContentLength((int)length);
        }

        while (await body.ReadAsync(Sink.Chunk, ct).ConfigureAwait(false) is > 0 and var count)
        {
            CheckLength(Interlocked.Add(ref _received, count));
            if (!Sink.ReceiveData(Sink.Chunk, count))
            {
                throw new InvalidDataException("The receiver has refused the body.");
            }
        }
    }

    private void CheckLength(long length)
    {
        if (length > MaxBytes)
        {
            throw new InvalidDataException($"The body is longer than the {MaxBytes} bytes that are allowed.");
        }
    }
}
