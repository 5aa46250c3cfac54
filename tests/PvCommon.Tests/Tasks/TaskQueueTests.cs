using GeneratedCommon.Common;
using SystemAsync;

namespace PvCommon.Tests.Tasks;

public sealed class TaskQueueTests
{
    private readonly List<TaskCompletionSource> _started = [];
    private readonly List<CancellationToken> _tokens = [];

    [Fact]
    public void AFinishedActionMakesRoomForTheNext()
    {
        var run = Run(actions: 4, limit: 2);
        Assert.Equal(2, _started.Count);
        _started[1].SetResult();
        Assert.Equal(3, _started.Count);
        _started[0].SetResult();
        _started[2].SetCanceled();
        Assert.False(run.IsCompleted);
        _started[3].SetResult();
        Assert.True(run.IsCompletedSuccessfully);
        Assert.True(Run(actions: 3, limit: 0).IsCompletedSuccessfully);
    }

    [Fact]
    public void TheFirstFailureCancelsTheOthersAndStartsNoMore()
    {
        var run = Run(actions: 5, limit: 3);
        _started[1].SetException(new TimeoutException());
        Assert.IsType<AggregateException>(run.Exception?.InnerException);
        Assert.Equal(3, _started.Count);
        Assert.All(_tokens, token => Assert.True(token.IsCancellationRequested));
    }

    [Fact]
    public void ACancelledRunEndsWithItsNextAction()
    {
        var caller = new CancellationTokenSource();
        var run = Run(actions: 3, limit: 1, caller.Token);
        caller.Cancel();
        Assert.True(_tokens[0].IsCancellationRequested);
        _started[0].SetCanceled();
        Assert.True(run.IsCanceled);
        Assert.Single(_started);
    }

    private Task Run(int actions, int limit, CancellationToken ct = default) =>
        new TaskQueue(Enumerable.Repeat<AsyncAction>(Start, actions), limit).Run(ct);

    private Task Start(CancellationToken ct)
    {
        _tokens.Add(ct);
        _started.Add(new TaskCompletionSource());
        return _started[^1].Task;
    }
}
