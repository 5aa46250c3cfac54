using SystemAsync;

namespace PvCommon.Tests.Tasks;

public sealed class OutcomeTests
{
    private static readonly Task<int> Cancelled = Task.FromCanceled<int>(new CancellationToken(true));

    [Fact]
    public async Task AFaultBecomesAValueWithAllItsExceptions()
    {
        var source = new TaskCompletionSource<int>();
        source.SetException([new TimeoutException(), new FormatException()]);

        Assert.Equal(2, (await source.Task.NoThrow()).Exception!.InnerExceptions.Count);
        Assert.Equal(2, (await ((Task)source.Task).NoThrow()).Exception!.InnerExceptions.Count);
        Assert.Equal(3, (await Task.FromResult(3).NoThrow()).Result);
    }

    [Fact]
    public async Task OnlyAWaitForAResultThrowsACancellation()
    {
        Assert.Null((await ((Task)Cancelled).NoThrow()).Exception);
        await Assert.ThrowsAsync<TaskCanceledException>(async () => await Cancelled.NoThrow());
    }

    [Fact]
    public async Task ACancellationCountsAtAnyDepth()
    {
        var nested = new AggregateException(new TimeoutException(), new AggregateException(new OperationCanceledException()));
        Assert.True((await Cancelled.NoThrowOnCancel()).IsCanceled);
        Assert.True((await Task.FromException(nested).NoThrowOnCancel()).IsCanceled);
        Assert.False((await Task.CompletedTask.NoThrowOnCancel()).IsCanceled);
        await Assert.ThrowsAsync<TimeoutException>(
            async () => await Task.FromException(new TimeoutException()).NoThrowOnCancel());
    }

    [Fact]
    public async Task AWaitReturnsToItsContextWhenAsked()
    {
        var context = new QueuedContext();
        var source = new TaskCompletionSource();
        var resumed = new List<string>();
        async void Wait(bool onContext)
        {
            await source.Task.NoThrow(onContext);
            resumed.Add(SynchronizationContext.Current == context ? "context" : "completing thread");
        }

        context.Run(() =>
        {
            Wait(true);
            Wait(false);
        });
        await Task.Run(source.SetResult);
        Assert.Equal(["completing thread"], resumed);
        context.RunPosted();
        Assert.Equal(["completing thread", "context"], resumed);
    }
}
