using System.Reactive.Subjects;
using GeneratedCommon.ApplicationModel;

namespace PvCommon.Tests.Tasks;

public class ObservableExtensionsTests
{
    [Fact]
    public void SignalsCarryNoValue()
    {
        var subject = new Subject<Null?>();
        var count = 0;
        using (subject.Subscribe(() => count++))
        {
            subject.OnNext();
            subject.OnNext();
        }

        subject.OnNext();
        Assert.Equal(2, count);
    }

    [Fact]
    public void ASubscriptionEndsWithItsToken()
    {
        var subject = new Subject<int>();
        using var source = new CancellationTokenSource();
        var received = new List<int>();
        subject.SubscribeUntil(source.Token, received.Add);

        subject.OnNext(1);
        source.Cancel();
        subject.OnNext(2);

        Assert.Equal([1], received);
        Assert.False(subject.HasObservers);
    }

    [Fact]
    public void AnEndedStreamLeavesNothingOnTheToken()
    {
        using var source = new CancellationTokenSource();
        var reference = SubscribeAndComplete(source.Token);

        GC.Collect();

        Assert.False(reference.IsAlive);

        static WeakReference SubscribeAndComplete(CancellationToken ct)
        {
            var target = new List<int>();
            var subject = new Subject<int>();
            subject.SubscribeUntil(ct, target.Add);
            subject.OnCompleted();
            return new(target);
        }
    }

    [Fact]
    public async Task ItemsAreHandledOneAtATimeAndAFailureStopsNoneOfTheLaterOnes()
    {
        var subject = new Subject<int>();
        var log = new List<string>();
        var firstMayEnd = new TaskCompletionSource();
        var isDone = new TaskCompletionSource();
        var errors = new List<Exception>();
        using var reports = Application.Current.UnhandledException.Subscribe(errors.Add);

        using var subscription = subject.SubscribeSynchronously(async (x, ct) =>
        {
            log.Add($"begin {x}");
            if (x == 1)
            {
                await firstMayEnd.Task;
            }

            if (x == 2)
            {
                throw new TimeoutException();
            }

            log.Add($"end {x}");
            if (x == 3)
            {
                isDone.SetResult();
            }
        });

        subject.OnNext(1);
        subject.OnNext(2);
        subject.OnNext(3);
        firstMayEnd.SetResult();
        await isDone.Task.WaitAsync(TimeSpan.FromSeconds(10));

        Assert.Equal(["begin 1", "end 1", "begin 2", "begin 3", "end 3"], log);
        Assert.IsType<TimeoutException>(Assert.Single(errors));
    }

    [Fact]
    public async Task DisposalCancelsTheRunningHandlerAndDropsTheRest()
    {
        var subject = new Subject<int>();
        var log = new List<int>();
        var begins = new TaskCompletionSource<CancellationToken>();
        var mayEnd = new TaskCompletionSource();
        var subscription = subject.SubscribeSynchronously((x, ct) =>
        {
            log.Add(x);
            begins.TrySetResult(ct);
            return mayEnd.Task;
        });

        subject.OnNext(1);
        subject.OnNext(2);
        var token = await begins.Task.WaitAsync(TimeSpan.FromSeconds(10));
        subscription.Dispose();

        // On a pool thread, everything that waits for the handler goes on within this call.
        await Task.Run(mayEnd.SetResult);

        Assert.True(token.IsCancellationRequested);
        Assert.False(subject.HasObservers);
        Assert.Equal([1], log);
    }
}
