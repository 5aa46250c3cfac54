using System.IO.Compression;
using System.Text;
using GeneratedCommon;
using GeneratedCommon.Api;
using PvCommon.Http;
using PvCommon.Loader;
using PvCommon.Loader.Quarn;
using Quarn;
using Reply = PvCommon.Tests.Network.TestServer.Reply;

namespace PvCommon.Tests.Network;

public sealed class TransportTests
{
    private static readonly byte[] Hello = "hello"u8.ToArray();

    private static readonly Dictionary<string, Func<AdaptiveInterval?, HttpClientBase>> Polled = new()
    {
        ["engine"] = static timeout => new QuarnWebRequestHttpClient(timeout),
        ["engine, own jar and buffer"] = static timeout => new QuarnWebRequestHttpClient(
            timeout,
            new QuarnWorkaroundCookieContainerHolder(),
            new DelegateQuarnWebRequestHandlerFactory(static () => new DownloadHandlerReferenceBuffer(2), static data => new ByteArrayContent(data))),
        ["old"] = static timeout => new WwwHttpClient(timeout),
        ["old, own jar"] = static timeout => new WwwHttpClientOrvel(timeout),
    };

    private readonly FrameLoop _loop = Boot.Start();

    public TransportTests() => _loop.Step();

    public static TheoryData<string> Transports => [.. Polled.Keys, "plain"];

    [Theory]
    [InlineData("200", "hello", "hello", "hello")]
    [InlineData("gzip", "hello", "hello", "hello")]
    [InlineData("GZIP", "hello", "hello", "hello")]
    [InlineData("204", "UnexpectedConnection", "UnexpectedConnection", "UnexpectedConnection")]
    [InlineData("404 of 200", "HttpRequestException", "UnexpectedConnection", "UnexpectedConnection")]
    [InlineData("302", "HttpRequestException", "UnexpectedConnection", "UnexpectedConnection")]
    [InlineData("refused", "HttpRequestException", "OutOfSignalArea, again", "OutOfSignalArea, again")]
    [InlineData("silence", "TimeoutException", "OutOfSignalArea, again", "TimeoutException")]
    [InlineData("stall", "TimeoutException", "OutOfSignalArea, again", "TimeoutException")]
    [InlineData("short body", "HttpIOException", "OutOfSignalArea, again", "Others, again")]
    [InlineData("false length", "InvalidDataException", "InvalidDataException", "Others, again")]
    [InlineData("gzip bomb", "InvalidDataException", "InvalidDataException", "Others, again")]
    public void EveryAnswerGivesItsResultInTime(string answer, string plainGet, string plainPost, string polled)
    {
        using var server = new TestServer(_ => CreateReply(answer));
        if (answer == "refused")
        {
            server.Dispose();
        }

        var limit = TimeSpan.FromMilliseconds(polled == "TimeoutException" ? 150 : 5000);
        AdaptiveInterval CreateTimeout() => new(limit, limit, 2 * limit);
        Assert.Equal(plainGet, Describe(new WebRequestHttpClient(CreateTimeout()).GetAsync(server.Url)));
        Assert.Equal(plainPost, Describe(new WebRequestHttpClient(CreateTimeout()).PostAsync(server.Url, "?")));
        Assert.All(Polled.Values, create =>
        {
            Assert.Equal(polled, Describe(create(CreateTimeout()).GetAsync(server.Url)));
            Assert.Equal(polled, Describe(create(CreateTimeout()).PostAsync(server.Url, "?")));
        });
        Assert.Equal(polled, Describe(new FetchlingLoader(new ResourceInfo(null, null, server.Url, 100, null)) { Timeout = limit }.LoadAsync()));
    }

    [Theory]
    [MemberData(nameof(Transports))]
    public void CookiesGoBackWholeAndOnlyToTheirServer(string transport)
    {
        using var server = new TestServer(static _ => Reply.Of(
            Hello, headers: "set-cookie: a=1; path=/; expires=Thu, 01 Jan 2099 00:00:00 GMT\r\nSET-COOKIE: t=abc==; path=/\r\n"));
        using var other = new TestServer(static _ => Reply.Of(Hello));
        var client = Create(transport);
        var headers = new Dictionary<string, string> { ["X-Own"] = "1" };
        _loop.StepUntilDone(client.PostAsync(server.Url + "/login", "ü", headers));
        _loop.StepUntilDone(client.GetAsync(server.Url + "/other/path", headers));

        var (first, second) = (server.Requests.First(), server.Requests.Last());
        Assert.Equal(("POST", "ü", false), (first.Method, Encoding.UTF8.GetString(first.Body), first.Headers.ContainsKey("Cookie")));
        Assert.Equal(("GET", "1", "application/json"), (second.Method, second.Headers["X-Own"], second.Headers["Content-Type"]));
        Assert.Equal("a=1;t=abc==", second.Headers["Cookie"].Replace("; ", ";"));
        Assert.Single(headers);
        if (transport.Contains("own jar"))
        {
            _loop.StepUntilDone(client.GetAsync(other.Url));
            Assert.DoesNotContain("Cookie", other.Requests.Single().Headers.Keys);
        }
    }

    [Theory]
    [MemberData(nameof(Transports))]
    public void SilenceWidensTheLimitAndCancellingEndsTheWait(string transport)
    {
        using var server = new TestServer(static request => CreateReply(request.Path[1..]));
        var (least, most) = (TimeSpan.FromMilliseconds(50), TimeSpan.FromMinutes(1));
        var client = Create(transport, new AdaptiveInterval(least, most, most));
        Describe(client.PostAsync(server.Url + "/silence", "?"));
        Assert.Equal(most, client.Timeout.Current);

        using var cancel = new CancellationTokenSource(50);
        Assert.ThrowsAny<OperationCanceledException>(() => _loop.StepUntilDone(client.PostAsync(server.Url + "/silence", "?", cancel.Token)));

        client.Timeout.Current = most;
        _loop.StepUntilDone(client.PostAsync(server.Url + "/200", "?"));
        Assert.Equal(least, client.Timeout.Current);
    }

    [Theory]
    [MemberData(nameof(Transports))]
    public void NothingGoesOutInPlainTextOrWithASmuggledHeader(string transport)
    {
        using var server = new TestServer(static _ => Reply.Of(Hello));
        Assert.Equal(nameof(ArgumentException), Describe(Create(transport).GetAsync("http://server.invalid/")));
        Assert.Equal(nameof(FormatException), Describe(Create(transport).GetAsync(server.Url, new Dictionary<string, string> { ["A"] = "1\r\nB: 2" })));
        Assert.Empty(server.Requests);
    }

    private static HttpClientBase Create(string transport, AdaptiveInterval? timeout = null) =>
        Polled.TryGetValue(transport, out var create) ? create(timeout) : new WebRequestHttpClient(timeout);

    private static Reply CreateReply(string answer) => answer switch
    {
        "gzip" => Reply.Of(Pack(Hello), headers: "Content-Encoding: gzip\r\n"),
        "GZIP" => Reply.Of(Hello, headers: "Content-Encoding: GZIP\r\n"),
        "204" => Reply.Of([], "204 No Content"),
        "404 of 200" => Reply.Of(Hello, "404 None of the 200"),
        "302" => Reply.Of([], "302 Found", "Location: /\r\n"),
        "silence" => new Reply([], Stalls: true),
        "stall" => Reply.Of(Hello, length: 10) with { Stalls = true },
        "short body" => Reply.Of(Hello, length: 10),
        "false length" => Reply.Of(Hello, length: int.MaxValue),
        "gzip bomb" => Reply.Of(Pack(new byte[20_000_000]), headers: "Content-Encoding: gzip\r\n"),
        _ => Reply.Of(Hello),
    };

    private static byte[] Pack(byte[] plain)
    {
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
        {
            gzip.Write(plain);
        }

        return packed.ToArray();
    }

    private string Describe(Task<byte[]> exchange)
    {
        try
        {
            return Encoding.UTF8.GetString(_loop.StepUntilDone(exchange));
        }
        catch (HttpClientException exception)
        {
            return $"{exception.ExceptionType}{(exception.CanRetry ? ", again" : "")}";
        }
        catch (Exception exception) when (exchange.IsCompleted)
        {
            return exception.GetType().Name;
        }
    }
}
