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
        var context = new UpdatableSynchronizationContext();
        var source = new TaskCompletionSource();
        async Task<bool> ResumesOnContext(bool asked)
        {
            await source.Task.NoThrow(asked);
            return SynchronizationContext.Current == context;
        }

        Task<bool>[] waits = [];
        context.Run(() => waits = [ResumesOnContext(true), ResumesOnContext(false)]);
        source.SetResult();
        Assert.False(await waits[1].WaitAsync(TimeSpan.FromSeconds(10)));
        Assert.False(waits[0].IsCompleted);
        context.RunPosted();
        Assert.True(await waits[0]);
    }
}
