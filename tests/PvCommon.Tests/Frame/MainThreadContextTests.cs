using GeneratedCommon.ApplicationModel;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class MainThreadContextTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly List<string> _calls = [];

    [Fact]
    public void WhatAPoolThreadPostsLandsOnTheMainThread()
    {
        _loop.Step();
        var landedOn = 0;
        Task.Run(() => TaskHelper.Post(() => landedOn = Environment.CurrentManagedThreadId)).Wait();
        Assert.Equal(0, landedOn);

        _loop.Step();
        Assert.Equal(Environment.CurrentManagedThreadId, landedOn);
        Assert.Same(Application.Current.SynchronizationContext, SynchronizationContext.Current);
    }

    [Fact]
    public void AnAwaitOfPoolWorkComesBackToTheMainThread()
    {
        _loop.Step();
        var thread = _loop.StepUntilDone(WorkAsync());
        Assert.Equal(Environment.CurrentManagedThreadId, thread);

        static async Task<int> WorkAsync()
        {
            await Task.Run(() => Thread.Sleep(5));
            return Environment.CurrentManagedThreadId;
        }
    }

    [Fact]
    public void PostsRunWhileFramesStandStill()
    {
        _loop.Step();
        TaskHelper.Post(() => _calls.Add("saved"));
        _loop.RunPosted();
        Assert.Equal(["saved"], _calls);
        Assert.Equal(1, Time.FrameCount);
    }

    [Fact]
    public void AFailedCallbackStopsNoneAndACancelledOneIsNoFailure()
    {
        using var reports = new UnhandledExceptions();
        var context = new UpdatableSynchronizationContext();
        context.Post(_ => context.Post(_ => _calls.Add("posted meanwhile"), null), null);
        context.Post(_ => throw new TaskCanceledException(), null);
        context.Post(_ => throw new IOException("disk"), null);
        context.Post(_ => _calls.Add("last of its batch"), null);

        context.Update();

        Assert.Equal(["last of its batch", "posted meanwhile"], _calls);
        Assert.IsType<IOException>(Assert.Single(reports));
        Assert.True(context.IsEmpty);
    }

    [Fact]
    public void CallbacksThatPostForEverDoNotKeepTheProgramFromEnding()
    {
        var context = new UpdatableSynchronizationContext();
        PostAgain(null);

        var batches = 0;
        context.Stop(() => ++batches == 3);
        Assert.Equal(3, batches);

        void PostAgain(object? state) => context.Post(PostAgain, state);
    }
}
