using SystemAsync;

namespace PvCommon.Tests.Tasks;

public sealed class AsyncHandlerTests
{
    private readonly AsyncHandlerList<string> _event = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void HandlersRunOneAfterAnotherUntilOneFails()
    {
        var loading = new TaskCompletionSource();
        _event.Subscribe(async args =>
        {
            _calls.Add("load " + args);
            await loading.Task;
        });
        _event.Subscribe(args => _calls.Add("show " + args));
        _event.Subscribe(_ => throw new TimeoutException());
        _event.Subscribe(args => _calls.Add("never " + args));

        var raised = _event.InvokeAsync(this, "home");
        Assert.Equal(["load home"], _calls);
        loading.SetResult();
        Assert.Equal(["load home", "show home"], _calls);
        Assert.IsType<TimeoutException>(raised.Exception?.InnerException);
    }

    [Fact]
    public void AChangeDuringACallCountsFromTheNextCall()
    {
        IDisposable? later = null;
        _event.Subscribe(_ => later!.Dispose());
        later = _event.Subscribe(_calls.Add);

        _event.InvokeAsync(this, "first");
        _event.InvokeAsync(this, "second");
        Assert.Equal(["first"], _calls);

        _event.Dispose();
        _event.Subscribe(_calls.Add);
        _event.InvokeAsync(this, "third");
        Assert.Equal(["first", "third"], _calls);
    }

    [Fact]
    public void TheFirstFunctionToEndDecidesAndStopsTheOthers()
    {
        var quick = new TaskCompletionSource<int>();
        var slow = new TaskCompletionSource<int>();
        var race = new CancellationTokenSource();
        var first = race.First(_ => slow.Task, _ => quick.Task);

        quick.SetException(new TimeoutException());
        Assert.True(race.IsCancellationRequested);
        slow.SetResult(1);
        Assert.IsType<AggregateException>(first.Exception?.InnerException);
        Assert.Throws<ArgumentNullException>(StartNone);

        void StartNone() => race.First<int>();
    }

    [Fact]
    public void ADisposableRunsOnceAndADisposerEveryTime()
    {
        var once = new ActionDisposable(() => _calls.Add("once"));
        once.Dispose();
        once.Dispose();
        var always = new ActionDisposer(() => _calls.Add("always"));
        always.Dispose();
        always.Dispose();
        Assert.Equal(["once", "always", "always"], _calls);
    }
}
