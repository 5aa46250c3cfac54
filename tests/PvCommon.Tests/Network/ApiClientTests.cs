using System.Collections.Concurrent;
using System.Reactive.Concurrency;
using System.Text;
using GeneratedCommon;
using GeneratedCommon.Api;
using GeneratedCommon.Serialization.Json;
using PvCommon.Common;
using PvCommon.Tests.Records;
using Quarn;
using ApplicationException = GeneratedCommon.Api.ApplicationException;
using Reply = PvCommon.Tests.Network.TestServer.Reply;

namespace PvCommon.Tests.Network;

public sealed class ApiClientTests
{
    private static readonly JsonSerializerFactory Json = JsonSerializerFactory.Instance;

    private readonly FrameLoop _loop = Boot.Start();
    private readonly ConcurrentQueue<string> _told = [];

    public ApiClientTests() => _loop.Step();

    [Fact]
    public void AConfirmedCallIsRepeatedUnderOneKey()
    {
        var requests = 0;
        using var server = new TestServer(_ => ++requests < 3 ? Reply.Of([], "503 Busy") : Reply.Of("7"u8.ToArray()));
        using var core = CreateCore(server, confirm: true);
        core.Client.RetryHashKey = "X-Retry";

        Assert.Equal(7, Post<int>(core));
        Assert.Equal(["requesting", "failed", "asked 1", "failed", "asked 2", "responded 7"], _told);
        Post<int>(core);
        Assert.Equal([3, 1], server.Requests.CountBy(static request => request.Headers["X-Retry"]).Select(static key => key.Value));
    }

    [Fact]
    public void AnErrorDocumentBecomesItsExceptionAndAWebPageIsQuotedInPart()
    {
        var document = new MemoryStream();
        DefaultApplicationErrorHandler.Serialize(new ApplicationError(ApplicationErrorType.Update, "Too old", null), Json, document);
        using var server = new TestServer(request => Reply.Of(request.Path switch
        {
            "/error" => document.ToArray(),
            "/kind" => """{"discriminator": 99}"""u8.ToArray(),
            _ => Encoding.UTF8.GetBytes(new string('<', 50_000)),
        }));
        using var core = CreateCore(server, confirm: false);

        var error = Assert.Throws<ApplicationException>(() => Post<int>(core, "/error"));
        Assert.Equal((ApplicationErrorType.Update, "Too old"), (error.Type, error.Message));
        var unreadable = Assert.Throws<HttpClientException>(() => Post<int>(core));
        Assert.Equal((HttpClientExceptionType.Others, false), (unreadable.ExceptionType, unreadable.CanRetry));
        Assert.Matches("(?s)row: .{10,2500}$", unreadable.Message);
        Assert.Equal(HttpClientExceptionType.Others, Assert.Throws<HttpClientException>(() => Post<ShopMaster>(core, "/kind")).ExceptionType);

        // The program asks for a type that no answer could have.
        Assert.Throws<ArgumentException>(() => Post<Uri>(core));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ACancelledCallEndsThoughTheHandlerWouldAlwaysRepeat(bool cancelsAll)
    {
        using var cancel = new CancellationTokenSource();
        Action stop = cancel.Cancel;
        using var server = new TestServer(_ =>
        {
            stop();
            return Reply.Of("7"u8.ToArray());
        });
        using var core = CreateCore(server, confirm: true);
        stop = cancelsAll ? core.Client.CancelAll : stop;

        Assert.ThrowsAny<OperationCanceledException>(() => Post<int>(core, ct: cancel.Token));
        Assert.Equal(["requesting", "failed", "responded "], _told);
        stop = static () => { };
        Assert.Equal(7, Post<int>(core));
    }

    [Fact]
    public void AnAnswerOfTheWrongTypeIsNotAskedForAgain()
    {
        var questions = 0;
        var client = new DummyApiClient { ErrorHandler = new DefaultApplicationErrorHandler(Json, _ => Task.FromResult(++questions < 3)) };
        client.AddDummyLogic("Count", static (_, _, _) => Task.FromResult<object?>("seven"));

        Assert.Throws<InvalidCastException>(() => _loop.StepUntilDone(client.Post<Null, int>("Count", "/", null)));
        Assert.Equal(0, questions);
    }

    [Fact]
    public void ExclusiveCallsTakeTurnsInTheirOrderAlsoAfterAFailure()
    {
        var client = new DummyApiClient();
        client.AddDummyLogic("Count", async (number, _, _) =>
        {
            _told.Enqueue($"{number}");
            await Task.Delay(2);
            _told.Enqueue($"{number}");
            return number is 3 ? throw new IOException() : number;
        });
        using var core = new ApiCore(client);
        var calls = Enumerable.Range(0, 10).Select(i => core.Post<int, int>("Count", "/", i, false, isExclusive: true, default)).ToArray();

        Assert.Throws<IOException>(() => _loop.StepUntilDone(Task.WhenAll(calls)));
        Assert.Equal("00112233445566778899", string.Concat(_told));
    }

    [Fact]
    public void NeitherAPathNorAResponseLeadsToAnUnsafeServer()
    {
        using var server = new TestServer(static _ => Reply.Of([]));
        using var core = CreateCore(server, confirm: false);

        Assert.Throws<ArgumentException>(() => Post<int>(core, "@server.invalid/"));
        Assert.Throws<ArgumentException>(() => core.UpdateBaseUrl(new Move("http://server.invalid")));
        Assert.Equal(server.Url, ((ApiClient)core.Client).BaseUrl);
        core.UpdateBaseUrl(new Move("https://server.invalid"));
        Assert.Equal("https://server.invalid", ((ApiClient)core.Client).BaseUrl);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void TheHealthCheckAsksOnlySoOften(int retryCount, bool isHealthy)
    {
        var requests = 0;
        using var server = new TestServer(_ => Reply.Of([], ++requests < 3 ? "503 Busy" : "200 OK"));
        var failure = Record.Exception(() => _loop.StepUntilDone(new ApiClient(server.Url, new WebRequestHttpClient(), Json).CheckHealthAsync(retryCount, TimeSpan.Zero)));
        Assert.Equal((isHealthy ? null : "health checking failed", retryCount), (failure?.Message, requests));
    }

    [Fact]
    public void MockTextsAnswerTheirMethodsAndTheInnerClientTheOthers()
    {
        var inner = new DummyApiClient();
        inner.AddDummyLogic("Other", static (_, _, _) => Task.FromResult<object?>(5));
        var client = new DummyJsonApiClient(
            ["""[{"key": "Fail", "value": {"message": "old"}}]""", """{"key": "A", "x": 1}, {"key": "Fail", "value": {"message": "} , \" {"}}"""], inner);

        var answer = _loop.StepUntilDone(client.Post<Null, ApplicationError>("Fail", "/", null));
        Assert.Equal("} , \" {", answer!.Message);
        Assert.Same(answer, client.GetDummy<ApplicationError>("Fail"));
        Assert.Equal(5, _loop.StepUntilDone(client.Post<Null, int>("Other", "/", null)));
        Assert.Null(_loop.StepUntilDone(client.Post<Null, ApplicationError>("Unknown", "/", null)));
        Assert.Throws<ArgumentException>(static () => new DummyJsonApiClient("""{"value": 1, "key": "A"}""").GetDummy<int>("A"));
    }

    [Fact]
    public void ListenersOfTheNetworkShareOneTimerAndHearOnlyChanges()
    {
        var (clock, network, reads) = (new HistoricalScheduler(), NetworkReachability.Wifi, 0);
        var observer = new NetworkReachabilityObserver(TimeSpan.FromSeconds(2), SynchronizationContext.Current!, () => reads++ < 2 ? network : default, clock);
        using (observer.NetworkReachabilityChanged.Subscribe(value => _told.Enqueue($"first {value}")))
        {
            Pass(4);
            using var late = observer.NetworkReachabilityChanged.Subscribe(value => _told.Enqueue($"late {value}"));
            Pass(2);
        }

        Pass(10);
        Assert.Equal(["first Wifi", "first NotReachable", "late NotReachable"], _told);
        Assert.Equal(3, reads);

        void Pass(int seconds)
        {
            clock.AdvanceBy(TimeSpan.FromSeconds(seconds));
            _loop.Step(2);
        }
    }

    private ApiCore CreateCore(TestServer server, bool confirm)
    {
        var core = new ApiCore(new ApiClient(server.Url, new WebRequestHttpClient(), Json)
        {
            ErrorHandler = new DefaultApplicationErrorHandler(Json, question =>
            {
                _told.Enqueue($"asked {question.RetryCount}");
                return Task.FromResult(confirm);
            }),
        });
        core.Requesting.Subscribe(_ => _told.Enqueue("requesting"));
        core.Client.ErrorRaised.Subscribe(_ => _told.Enqueue("failed"));
        core.Responded.Subscribe(message => _told.Enqueue($"responded {message.ResponseContent}"));
        return core;
    }

    private T? Post<T>(ApiCore core, string path = "/path", CancellationToken ct = default) =>
        _loop.StepUntilDone(core.Post<Null, T>("Method", path, null, isSecure: false, isExclusive: false, ct));

    private sealed record Move(string BaseUrl) : IBaseUrlResponse;
}
