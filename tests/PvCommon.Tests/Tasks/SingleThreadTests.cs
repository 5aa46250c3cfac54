using GeneratedCommon.Tasks;
using PvCommon.Tests.Frame;

namespace PvCommon.Tests.Tasks;

public class SingleThreadTests
{
    [Fact]
    public void WhatWasPostedBeforeTheStopRunsOnTheWorkerDespiteAFailure()
    {
        using var reports = new UnhandledExceptions();
        var context = new SingleThreadSynchronizationContext();
        List<int> threads = [];
        context.Post(_ => throw new TimeoutException(), null);
        context.Post(_ => threads.Add(Environment.CurrentManagedThreadId), null);
        Assert.True(context.Stop().Wait(TimeSpan.FromSeconds(10)));

        context.Post(_ => threads.Add(Environment.CurrentManagedThreadId), null);
        Assert.Equal(1, context.Count);
        context.Stop(() => true);

        Assert.IsType<TimeoutException>(Assert.Single(reports));
        Assert.Equal([false, true], threads.Select(x => x == Environment.CurrentManagedThreadId));
    }

    [Fact]
    public void TheRemoverHidesTheContextOnlyFromItsRoutine()
    {
        var context = new UpdatableSynchronizationContext();
        SynchronizationContext.SetSynchronizationContext(context);
        var inside = LookAsync();
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        Assert.Equal((null, context), (inside.Result, outside));

        static async Task<SynchronizationContext?> LookAsync()
        {
            await default(SynchronizationContextRemover);
            return SynchronizationContext.Current;
        }
    }
}
