using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using Quarn;
using TaskStateMachine;

namespace PvCommon.Tests.Tasks;

public sealed class StateMachineTests
{
    private readonly FrameLoop _loop = Boot.Start();

    [Fact]
    public void PagesGoForwardAndBackAndStartAgainWhereTheyWere()
    {
        _loop.Step();
        var pages = new Pages();
        var run = pages.Machine.RunAsync(CancellationToken.None, 1, 0, MainThread);
        Leave(pages, new TransitionKey(2));
        Assert.Equal([1, 2], pages.Recorded);
        Leave(pages, TransitionKey.PageBack);
        Assert.Equal([1], pages.Recorded);
        Leave(pages, new TransitionKey(3));
        Leave(pages, TransitionKey.None);
        Leave(pages, new TransitionKey("Dungeon", "a new run"));

        Assert.Equal([1, 2, 1, 3, 3], pages.Visited);
        Assert.Equal(("Dungeon", "a new run"), (run.ResultNow()?.Key, run.ResultNow()?.ViewModel));

        var again = new Pages();
        run = again.Machine.RunAsync(CancellationToken.None, pages.Recorded, 0, MainThread);
        Leave(again, TransitionKey.PageBack);
        Leave(again, TransitionKey.PageBack);
        Assert.Equal([3, 1], again.Visited);
        Assert.Null(run.ResultNow());
    }

    [Fact]
    public void AStateFunctionRunsOnTheGivenContext()
    {
        var pages = new Pages();
        var context = new UpdatableSynchronizationContext();
        pages.Machine.RunAsync(CancellationToken.None, initialState: null, 0, context);
        Assert.Empty(pages.Visited);
        context.RunPosted();
        Assert.Equal([1], pages.Visited);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACancelledRunEndsWithoutAResult(bool posted)
    {
        var context = new UpdatableSynchronizationContext();
        var run = new CancellationTokenSource();
        var machine = new StateMachine { { 1, ct => ct.ToTaskWithCanceled<TransitionKey?>() } };
        var end = machine.RunAsync(run.Token, 1, 0, posted ? context : null);
        context.RunPosted();

        run.Cancel();
        context.RunPosted();
        Assert.Null(end.ResultNow());
    }

    [Fact]
    public void AFailedStateEndsTheRunUnlessAnotherTakesOver()
    {
        var heard = new List<Exception>();
        var machine = new StateMachine
        {
            { 1, Fail },
            { 5, async () => { }, 0 },
        };
        machine.OnError = exception =>
        {
            heard.Add(exception);
            return Task.CompletedTask;
        };

        var failed = machine.RunAsync(CancellationToken.None, 1, 0, null);
        Assert.IsType<AggregateException>(failed.Exception?.InnerException);

        machine.StateAfterError = 5;
        var mended = machine.RunAsync(CancellationToken.None, 1, 0, null);
        Assert.Equal(5, machine.CurrentState);
        _loop.Step();
        Assert.True(mended.IsCompletedSuccessfully);
        Assert.All(heard, exception => Assert.IsType<TimeoutException>(exception.InnerException));
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void AnErrorStateThatFailsItselfLetsFramesPass()
    {
        var failures = 0;
        var machine = new StateMachine { { 1, Fail } };
        machine.StateAfterError = 1;
        machine.OnError = _ =>
        {
            Assert.True(++failures < 10, "The run never returns to its frame.");
            return Task.CompletedTask;
        };

        machine.RunAsync(CancellationToken.None, 1, 0, null);
        _loop.Step();
        Assert.Equal(2, failures);
    }

    private static SynchronizationContext? MainThread => Application.Current.SynchronizationContext;

    private static Task<TransitionKey?> Fail(CancellationToken ct) =>
        Task.FromException<TransitionKey?>(new TimeoutException());

    private void Leave(Pages pages, TransitionKey? key)
    {
        pages.Current.SetResult(key);
        _loop.Step();
    }

    /// <summary>Three pages that each stay until the test leaves them.</summary>
    private sealed class Pages
    {
        public Pages()
        {
            Machine = new StateMachine { { 1, _ => Visit(1) }, { 2, _ => Visit(2) }, { 3, _ => Visit(3) } };
            Machine.StateChanged.Subscribe(states => Recorded = states);
        }

        public StateMachine Machine { get; }

        public List<int> Visited { get; } = [];

        public IReadOnlyList<int> Recorded { get; private set; } = [];

        public TaskCompletionSource<TransitionKey?> Current { get; private set; } = new();

        private Task<TransitionKey?> Visit(int page)
        {
            Visited.Add(page);
            Current = new TaskCompletionSource<TransitionKey?>();
            return Current.Task;
        }
    }
}
