using TaskLibrary.Channels;
using Handler = TaskLibrary.Channels.TypedAsyncFunc<object, object>;

namespace PvCommon.Tests.Tasks;

public class TypedMessageTests
{
    [Fact]
    public async Task ALinkedChannelAnswersByTheExactTypeAndEndsWithItsSender()
    {
        Channel<object, object> front = new(), back = new();
        front.SetHandler(back);
        back.SetHandler(Handler.Switch(
            Handler.Case<Question, string>((x, _) => Task.FromResult($"{x.Address}!")),
            Handler.Case<Riddle, int>((_, _) => Task.FromResult(1))));

        Assert.Equal("4!", await front.SendResponsiveAsync(new Question(4), default));
        Assert.Null(await front.SendResponsiveAsync(new Aside(), default));
        await Assert.ThrowsAsync<InvalidCastException>(() => front.SendResponsiveAsync(new Riddle(), default));

        front.Dispose();
        Assert.True(back.Completed.IsCompleted);
    }

    [Fact]
    public async Task OneOrSeveralMessagesGetAsManyResponses()
    {
        var channel = new Channel<Holder<IDistributiveMessage>, OptionalHolder<object>>();
        var receiver = channel.WithCancel(default);
        Assert.False((await receiver.SendResponsiveAsync(new Question(1))).HasValue);

        channel.SetHandler((messages, _) => Task.FromResult<OptionalHolder<object>>(
            messages.IsArray ? new(array: [$"{messages.GetResponsiveMessage(2)}", messages.GetTypeName()!]) : new((object)"one")));

        Assert.Equal("one", (await receiver.SendResponsiveAsync(new Question(1))).Value);
        Assert.Equal(["Question { Address = 2 }", "Aside"], (string[])await receiver.SendResponsiveAsync(new[] { new Aside(), new Question(2) }));
    }

    private record Question(int Address) : IResponsiveMessage<Question, string>, IDistributiveMessage;

    private sealed record Aside() : Question(0);

    private sealed record Riddle() : Question(0);
}
