using TaskLibrary.Channels;

namespace PvCommon.Tests.Tasks;

public sealed class ChannelTests
{
    private readonly Channel<string, string?> _channel = Channel.CreateSingle<string, string?>();

    [Fact]
    public void AMessageIsAnsweredByTheHandlerOrAtOnceWithNothing()
    {
        Assert.Null(Ask());
        var answer = new TaskCompletionSource<string?>();
        using (_channel.SetHandler((_, _) => answer.Task))
        {
            var asked = _channel.Receive("choose", CancellationToken.None);
            Assert.False(asked.IsCompleted);
            answer.SetResult("left");
            Assert.Equal("left", asked.ResultNow());
        }

        Assert.Null(Ask());
        Assert.Equal(3, _channel.SequenceNumber);
    }

    [Fact]
    public void AnOldRegistrationNeverRemovesANewerHandler()
    {
        static Task<string?> Answer(string message, CancellationToken ct) => Task.FromResult<string?>("answered");
        var old = _channel.SetHandler(Answer);
        var current = _channel.SetHandler(Answer);
        old.Dispose();
        Assert.Equal("answered", Ask());
        current.Dispose();
        Assert.Null(Ask());
    }

    [Fact]
    public void AHandlerThatThrowsFailsTheAnswerNotTheCall()
    {
        _channel.SetHandler((_, _) => throw new TimeoutException());
        Assert.IsType<TimeoutException>(_channel.Receive("choose", CancellationToken.None).Exception?.InnerException);
        Assert.Equal(1, _channel.SequenceNumber);
    }

    [Fact]
    public void ASystemMessageReachesEverySubscription()
    {
        var heard = new List<SystemMessage>();
        var first = _channel.SubscribeSystemMessage(heard.Add);
        _channel.SubscribeSystemMessage(heard.Add);
        _channel.ReceiveSystemMessage(new Notice());
        first.Dispose();
        first.Dispose();
        _channel.ReceiveSystemMessage(new Notice());
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void ADisposedChannelIsCompletedAndCanBeUsedAgain()
    {
        _channel.SetHandler((_, _) => Task.FromResult<string?>("old"));
        _channel.Dispose();
        _channel.Dispose();
        Assert.True(_channel.AsSender().Completed.IsCompletedSuccessfully);
        Assert.Null(Ask());
        _channel.SetHandler((_, _) => Task.FromResult<string?>("new"));
        Assert.Equal("new", Ask());
    }

    [Fact]
    public void AParallelChannelAnswersOneMessageOrSeveral()
    {
        var channel = Channel.CreateParallel<string, int>();
        Assert.False(Count("a").OptionalValue.HasValue);
        channel.SetHandler((m, _) => Task.FromResult<OptionalHolder<int>>(
            m.Array is { } texts ? texts.ArraySelect(static text => text.Length) : m.Value!.Length));
        Assert.Equal(1, Count("a").Value);
        Assert.Equal("[2] (2), (3)", Count(new[] { "bb", "ccc" }).ToString());

        OptionalHolder<int> Count(Holder<string> texts) => channel.Receive(texts, CancellationToken.None).ResultNow();
    }

    private string? Ask() => _channel.AsReceiver().Receive("choose", CancellationToken.None).ResultNow();

    private sealed class Notice : SystemMessage;
}
