using GeneratedCommon.Tasks;
using TaskStateMachine;

namespace PvCommon.Tests.Tasks;

public sealed class TransitionTests
{
    private static readonly TransitionKey Home = new("Home");

    private readonly TaskCompletionSource<int> _chosen = new();
    private readonly List<string> _calls = [];
    private CancellationToken _otherToken;

    [Fact]
    public void TheWinnersActionRunsAfterTheOthersWereCancelled()
    {
        var end = new Transition
        {
            Transition.Item(Other, () => _calls.Add("other"), 1),
            Transition.Item(_ => _chosen.Task, value => _calls.Add($"{value}, others cancelled: {_otherToken.IsCancellationRequested}"), Home),
        }.Transit(CancellationToken.None);
        Assert.False(end.IsCompleted);

        _chosen.SetResult(7);
        Assert.Same(Home, end.ResultNow());
        Assert.Equal(["7, others cancelled: True"], _calls);
    }

    [Fact]
    public void OfTwoCompletedTriggersTheFirstAddedWins()
    {
        var end = new Transition
        {
            Transition.Item(_ => Task.CompletedTask, () => 1),
            Transition.Item(_ => Task.FromResult(2), value => value),
        }.Transit(CancellationToken.None);
        Assert.Equal(1, end.ResultNow()?.NextState);
    }

    [Fact]
    public void AnAsynchronousActionIsPartOfTheRace()
    {
        var confirmed = new TaskCompletionSource<TransitionKey?>();
        var end = new Transition
        {
            Transition.Item(_ => Task.FromResult("sell"), (value, _) =>
            {
                _calls.Add(value);
                return confirmed.Task;
            }),
            Transition.Item(_ => _chosen.Task, value => value),
        }.Transit(CancellationToken.None);

        Assert.Equal(["sell"], _calls);
        _chosen.SetResult(3);
        Assert.Equal(3, end.ResultNow()?.NextState);
    }

    [Fact]
    public void ACancelledCallerCancelsEveryTrigger()
    {
        var caller = new CancellationTokenSource();
        var end = new Transition { Transition.Item(Other, () => 1) }.Transit(caller.Token);
        caller.Cancel();
        Assert.True(_otherToken.IsCancellationRequested);
        Assert.True(end.IsCanceled);
    }

    private Task Other(CancellationToken ct)
    {
        _otherToken = ct;
        return ct.ToTaskWithCanceled();
    }
}
