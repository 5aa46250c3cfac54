using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using PvCommon.Tests.Frame;

namespace PvCommon.Tests.Tasks;

public sealed class UnawaitedTaskTests : IDisposable
{
    private static readonly Task<int> Cancelled = Task.FromCanceled<int>(new CancellationToken(true));

    private readonly UnhandledExceptions _reports = [];

    public void Dispose() => _reports.Dispose();

    [Fact]
    public void ATaskReportsAllItsFaultsTogetherAndNoCancellation()
    {
        var source = new TaskCompletionSource<int>();
        source.SetException([new TimeoutException(), new InvalidOperationException()]);

        Cancelled.FireAndForget();
        ((Task?)null).FireAndForget();
        Assert.Empty(_reports);

        source.Task.FireAndForget();
        Assert.Equal(2, Assert.IsType<AggregateException>(Assert.Single(_reports)).InnerExceptions.Count);
    }

    [Fact]
    public void AValueTaskReportsWhatAWaitWouldThrow()
    {
        new ValueTask<int>(Cancelled).FireAndForget();
        new ValueTask(Task.FromException(new TimeoutException())).FireAndForget();

        Assert.Collection(_reports, e => Assert.IsType<TaskCanceledException>(e), e => Assert.IsType<TimeoutException>(e));
    }

    [Fact]
    public void FireCallsBackAfterSuccessOnly()
    {
        var completed = new List<int?>();
        Task.FromResult(3).Fire(task => completed.Add(task?.Result));
        ((Task<int>?)null).Fire(task => completed.Add(task?.Result));
        Cancelled.Fire(task => completed.Add(task?.Result));
        Assert.Empty(_reports);
        Task.FromException<int>(new TimeoutException()).Fire(task => completed.Add(task?.Result));

        Assert.Equal([3, null], completed);
        Assert.IsType<AggregateException>(Assert.Single(_reports));
    }

    [Fact]
    public void AValueCallbackThatFailsIsCalledAgainWithItsFailure()
    {
        var calls = new List<(int, Exception?)>();
        var failure = new TimeoutException();
        new ValueTask<int>(3).Fire((value, exception) =>
        {
            calls.Add((value, exception));
            if (exception is null)
            {
                throw failure;
            }
        });

        Assert.Equal([(3, null), (0, failure)], calls);
        Assert.Equal([failure], _reports);
    }

    [Fact]
    public void ASubscriberThatFailsOnceHearsTheNextReport()
    {
        var heard = 0;
        using var subscription = Application.Current.UnhandledException.Subscribe(_ =>
        {
            if (heard++ == 0)
            {
                throw new InvalidOperationException();
            }
        });

        Assert.Throws<InvalidOperationException>(() => Application.Current.ReportUnhandledException(new TimeoutException()));
        Application.Current.ReportUnhandledException(new TimeoutException());
        Assert.Equal(2, heard);
    }
}
