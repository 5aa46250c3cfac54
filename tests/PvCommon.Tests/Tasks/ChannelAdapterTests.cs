using TaskLibrary.Channels;

namespace PvCommon.Tests.Tasks;

public sealed class ChannelAdapterTests
{
    private readonly List<string> _calls = [];

    [Fact]
    public async Task ADispatchedMessageIsHandledOnItsContext()
    {
        var context = new UpdatableSynchronizationContext();
        var channel = Channel.CreateSingle<string, int>();
        channel.ObserveOn(context).SetHandler((message, _) => Task.FromResult(message.Length));

        var asked = channel.Receive("four", CancellationToken.None);
        Assert.Equal(1, context.Count);
        context.RunPosted();
        Assert.Equal(4, await asked);
    }

    [Fact]
    public void MessagesAreDistributedByTheirAddress()
    {
        var channel = Channel.CreateParallel<object, string?>();
        var distributive = channel.Distribute();
        var old = distributive.SetHandler(1, (_, _) => throw new TimeoutException());
        distributive.GetChannel(1).SetHandler((message, _) => Task.FromResult<string?>($"first {message}"));
        distributive.SetHandler(null, (message, _) => Task.FromResult<string?>($"other {message}"));
        old.Dispose();

        Assert.Equal("[4] (first 1), (), (first 1), (other x)", Ask(new object[] { new Letter(1), new Letter(2), new Letter(1), "x" }));
        Assert.Equal("(other x)", Ask("x"));
        distributive.Dispose();
        Assert.Equal("()", Ask("x"));

        string Ask(Holder<object> messages) => channel.Receive(messages, CancellationToken.None).ResultNow().ToString();
    }

    [Fact]
    public void ARowOfMessagesIsAnnouncedWithItsType()
    {
        var heard = new List<SystemMessage>();
        var channel = Channel.CreateSingle<string, int>();
        channel.SubscribeSystemMessage(heard.Add);
        using (channel.BeginBufferedDistributionScope<Letter>())
        {
            Assert.Equal(typeof(Letter), Assert.IsType<BeginBufferedDistribution>(Assert.Single(heard)).MessageType);
        }

        Assert.Same(EndBufferedDistribution.GetInstance<Letter>(), heard[1]);
    }

    [Theory]
    [InlineData(InvocationMode.Sequential, "first")]
    [InlineData(InvocationMode.Parallel, "first second")]
    public void TheAnswerWaitsForAllWhoHearOfIt(InvocationMode mode, string calledAtOnce)
    {
        var channel = new HookableChannel<string, int>(mode);
        var first = new TaskCompletionSource();
        channel.Subscribe((_, _) => Call("first", first.Task));
        channel.Subscribe((_, _) => Call("second", Task.CompletedTask));
        channel.Subscribe((_, _) => Call("gone", Task.CompletedTask)).Dispose();

        var asked = channel.Receive("", CancellationToken.None);
        Assert.Equal(calledAtOnce, string.Join(' ', _calls));
        Assert.False(asked.IsCompleted);

        first.SetResult();
        asked.ResultNow();
        Assert.Equal("first second", string.Join(' ', _calls));

        Task Call(string name, Task task)
        {
            _calls.Add(name);
            return task;
        }
    }

    [Fact]
    public void ARecordedConversationCanBePlayedBack()
    {
        var record = new List<MessageResult<string, int>>();
        var live = new HookableChannel<string, int>(InvocationMode.Sequential);
        live.SetHandler((message, _) => Task.FromResult(message.Length));
        using (live.Record(record))
        {
            Ask(live, "one");
            Ask(live, "three");
        }

        Ask(live, "unheard");
        Assert.Equal([new(1, "one", 3), new(2, "three", 5)], record);

        var replay = new ReplicableChannel<string, int>([.. record.Select(x => x.Response)], InvocationMode.Sequential);
        replay.SetHandler((_, _) => Task.FromResult(-1));
        Assert.Equal([3, 5, -1], [Ask(replay, ""), Ask(replay, ""), Ask(replay, "")]);

        static int Ask(HookableChannel<string, int> channel, string message) =>
            channel.Receive(message, CancellationToken.None).ResultNow();
    }

    private sealed record Letter(int Address) : IDistributiveMessage
    {
        public override string ToString() => $"{Address}";
    }
}
