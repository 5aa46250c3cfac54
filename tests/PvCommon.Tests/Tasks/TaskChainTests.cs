using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using SystemAsync;

namespace PvCommon.Tests.Tasks;

public sealed class TaskChainTests
{
    private static readonly Task<int> Cancelled = Task.FromCanceled<int>(new CancellationToken(true));
    private static readonly Task<int> Failed = Task.FromException<int>(new TimeoutException());

    /// <summary>Each operation with what it makes of a fault, then of a cancellation.</summary>
    public static TheoryData<Func<Task<int>, Action, Task>, string, string> Chains => new()
    {
        { (t, call) => t.OnSuccess(_ => call()), "Faulted", "Canceled" },
        { (t, call) => t.OnSuccessWithTask(_ => Called(call)), "Faulted", "Canceled" },
        { (t, call) => t.OnError((Exception _) => call()), "called, Faulted", "called, Canceled" },
        { (t, call) => t.OnError((FormatException _) => call()), "Faulted", "Canceled" },
        { (t, call) => t.Then(_ => call()), "called, RanToCompletion", "called, RanToCompletion" },
        { (t, call) => t.ThenWithTask(_ => Called(call)), "reported, called, RanToCompletion", "reported, called, RanToCompletion" },
        { (t, _) => t.ThrowIfFaulted(), "Faulted", "RanToCompletion" },
    };

    [Theory]
    [MemberData(nameof(Chains))]
    public void AChainTreatsFaultAndCancellationInItsOwnWay(
        Func<Task<int>, Action, Task> chain, string afterFault, string afterCancellation)
    {
        Assert.Equal(afterFault, Follow(Failed));
        Assert.Equal(afterCancellation, Follow(Cancelled));

        string Follow(Task<int> task)
        {
            var steps = new List<string>();
            using var subscription = Application.Current.UnhandledException.Subscribe(_ => steps.Add("reported"));
            var end = chain(task, () => steps.Add("called"));
            steps.Add(end.Status.ToString());
            return string.Join(", ", steps);
        }
    }

    [Fact]
    public void AChainHandsItsValuesOnInsideTheCall()
    {
        var end = Task.FromResult(1)
            .OnSuccess(value => value + 1)
            .OnSuccessWithTask(value => Task.FromResult(value * 10))
            .Then(task => $"{task.Result}")
            .ThenWithTask(task => Task.FromResult(task.Result + "!"));

        Assert.True(end.IsCompletedSuccessfully);
        Assert.Equal("20!", end.ResultNow());
    }

    [Fact]
    public void AnExceptionIsThrownAsItsAggregateAndOnlyWhenChecked()
    {
        Cancelled.ThrowIfException();
        Failed.ThrowIfException(_ => false);
        Assert.Throws<AggregateException>(() => Failed.ThrowIfException(task => task.IsFaulted));
        Assert.Throws<AggregateException>(() => Failed.ThrowIfException());
    }

    [Fact]
    public void PropagationNeverChangesACompletedSource()
    {
        var source = new TaskCompletionSource<int>();
        Task.FromResult(3).PropagateTo(source);
        Failed.PropagateTo(source);
        Assert.Equal(3, source.Task.ResultNow());

        var failed = new TaskCompletionSource<int>();
        Failed.PropagateTo(failed);
        Assert.IsType<AggregateException>(Assert.Single(failed.Task.Exception!.InnerExceptions));
    }

    [Fact]
    public void ASequenceStopsAtTheFirstFailureOrAfterACancellation()
    {
        var started = new List<string>();
        AsyncAction Action(string name, Task end) => _ =>
        {
            started.Add(name);
            return end;
        };

        AsyncAction[] actions = [Action("a", Task.CompletedTask), Action("b", Failed), Action("c", Task.CompletedTask)];
        Assert.IsType<TimeoutException>(actions.SequentialWhenAll(CancellationToken.None).Exception?.InnerException);
        Assert.True(actions.SequentialWhenAll(new CancellationToken(true)).IsCanceled);
        Assert.Equal(["a", "b", "a"], started);
    }

    [Fact]
    public void NobodyHearsOfAnUnwantedEnd()
    {
        var completed = new List<int?>();
        foreach (var task in new[] { Failed, Cancelled, Task.FromResult(3), null })
        {
            task.FireNoThrow(t => completed.Add(t?.Result));
        }

        Assert.Equal([3, null], completed);
    }

    private static Task Called(Action call)
    {
        call();
        return Task.CompletedTask;
    }
}
