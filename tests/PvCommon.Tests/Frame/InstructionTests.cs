using PvCommon.Timeline;
using PvCommon.Times;
using PvCommon.Updatables;

namespace PvCommon.Tests.Frame;

public class InstructionTests
{
    private static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    private UpdateTime _time;

    [Fact]
    public void TheFirstToFinishCancelsTheOthersInsideItsUpdate()
    {
        var (soon, late) = (new DelayInstruction(Second), new UntilElapsedTimeInstruction(new(2 * Second)));
        var any = AwaitableInstruction.WhenAny(soon, late);
        var (won, lost) = (AwaitAsync(any), AwaitAsync(late));

        Assert.Equal(3, UpdatesUntilDone(any));
        Assert.Equal((TaskStatus.RanToCompletion, TaskStatus.Canceled), (won.Status, lost.Status));
        Assert.Throws<ObjectDisposedException>(() => any.Update(_time));
        Assert.True(AwaitableInstruction.WhenAny().IsCanceled);
    }

    [Fact]
    public void AllAreAwaitedAndAFaultStaysWithItsMember()
    {
        using var reports = new UnhandledExceptions();
        var failing = AwaitableInstruction.FromTask(Task.FromException<int>(new TimeoutException()));
        failing.FireAndForget();
        var animation = new FloatAnimation { From = 0, To = 1, Duration = new(2 * Second) };
        var all = AwaitableInstruction.WhenAll(failing, new TimelineInstruction(animation));
        Assert.False(failing.IsCompleted);

        Assert.Equal(5, UpdatesUntilDone(all), 1.0);
        Assert.True(AwaitAsync(all).IsCompletedSuccessfully);
        Assert.Equal(1, animation.Progress);
        Assert.Same(Assert.Single(reports), Assert.Throws<TimeoutException>(() => failing.NoThrowOnCancel().GetResult()));
    }

    [Fact]
    public void ATokenEndsTheWaitForATaskAndAResultIsSetOnce()
    {
        var waiting = AwaitableInstruction.FromTask(new TaskCompletionSource().Task, new(canceled: true));
        Assert.True(waiting.NoThrowOnCancel().GetResult().IsCanceled);

        var source = new AwaitableInstructionCompletionSource<int>();
        source.SetResult(1);
        Assert.Throws<ObjectDisposedException>(() => source.SetResult(2));
        Assert.Equal(1, source.AwaitableInstruction.GetAwaiter().GetResult());
    }

    [Fact]
    public void ATimerDropsItsOvershootAndMayEndItsComposite()
    {
        var (composite, ticks, bystander) = (new CompositeInstruction(), 0, new DelayInstruction(2.4 * Second));
        composite.Add(new TimerInstruction(Second, () => (++ticks == 2 ? composite : null)?.Dispose()));
        composite.Add(bystander);

        Assert.Equal(6, UpdatesUntilDone(composite));
        Assert.True(bystander.IsCanceled);
    }

    [Fact]
    public void ASchedulerOutlivesFailuresAndLeavesOutPausedTime()
    {
        var context = new UpdatableSynchronizationContext();
        SynchronizationContext.SetSynchronizationContext(context);
        var (clock, scheduler, failures) = (new ManualTimekeeper(), new UpdateScheduler(targetRate: null), 0);
        List<TimeSpan> deltas = [];
        scheduler.UnhandledException += (_, _) => failures++;
        void Pass(TimeSpan after)
        {
            clock.Elapsed += after;
            Assert.True(SpinWait.SpinUntil(() => !context.IsEmpty, TimeSpan.FromSeconds(30)));

            // A thread that runs the scheduler has to come to other things, too.
            var batches = 0;
            context.Stop(() => ++batches == 100);
            Assert.NotEqual(100, batches);
        }

        var run = scheduler.RunAsync(clock);
        scheduler.Add(new DelegateUpdatable<UpdateTime>(_ => throw new TimeoutException()));
        scheduler.Add(new DelegateUpdatable<UpdateTime>(time => deltas.Add(time.DeltaTime)));
        Assert.True(scheduler.RunAsync().IsFaulted);
        scheduler.Pause();
        Pass(Second);
        clock.Elapsed += 60 * Second;
        scheduler.Resume();
        Pass(TimeSpan.Zero);
        Pass(2 * Second);
        scheduler.Stop();
        Pass(Second);
        SynchronizationContext.SetSynchronizationContext(null);

        Assert.Equal(3 * Second, deltas.Aggregate((a, b) => a + b));
        Assert.Equal(deltas.Count, failures);
        Assert.True(run.IsCompletedSuccessfully);
        Assert.Throws<InvalidOperationException>(scheduler.Pause);
    }

    private static async Task AwaitAsync(AwaitableInstruction instruction) => await instruction;

    private long UpdatesUntilDone(ContinualInstruction instruction)
    {
        while (!instruction.IsDisposed && _time.Count < 100)
        {
            _time.Update(_time.CurrentTime + 0.4 * Second);
            instruction.Update(_time);
        }

        return _time.Count;
    }

    private sealed class ManualTimekeeper : ITimekeeper
    {
        public ElapsedTime Elapsed { get; set; }
    }
}
