/*
 * Checks how routines, written as iterators, are run by the loop: what they may wait for, how long
 * a wait lasts, and how they end by finishing, failing or being cancelled. Start runs a routine up
 * to its first real wait within the call, and later steps of the loop resume it. The iterators
 * note their progress in _calls, which shows what ran and in what order.
 */
using System.Collections;

namespace Quarn.Tests.Routines;

public sealed class RoutineTests
{
    private readonly FrameLoop _loop = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void NestedStepsAndFinishedTasksCostNoFrame()
    {
        var routine = _loop.World.Routines.Start(Outer());
        // A finished task and a nested iterator are passed through inside Start; only the null at
        // the end waits for a frame.
        Assert.Equal(["outer", "inner", "outer again"], _calls);
        Assert.False(routine.IsFinished);

        _loop.Step();
        Assert.True(routine.IsFinished);

        IEnumerator Outer()
        {
            _calls.Add("outer");
            yield return Task.CompletedTask;
            yield return Inner();
            _calls.Add("outer again");
            yield return null;
        }

        IEnumerator Inner()
        {
            _calls.Add("inner");
            yield break;
        }
    }

    [Theory]
    [InlineData(0.1f, 6)]
    [InlineData(0.004f, 1)]
    [InlineData(1f, 60)]
    public void SecondsAreCountedInFrames(float seconds, int frames)
    {
        var routine = _loop.World.Routines.Start(Wait());
        // One frame less than expected must not be enough. At 60 frames a second 0.1 seconds make
        // 6 and 1 second makes 60, while 0.004 seconds, a quarter of a frame, still cost one;
        // there this call steps 0 frames.
        _loop.Step(frames - 1);

        Assert.False(routine.IsFinished);
        _loop.Step();
        Assert.True(routine.IsFinished);

        IEnumerator Wait()
        {
            yield return new WaitForSeconds(seconds);
        }
    }

    [Fact]
    public void AnAbandonedRoutineCleansUpInnermostFirst()
    {
        var owner = new QuarnObject("owner");
        var routine = _loop.World.Routines.Start(Outer(), owner);
        owner.Destroy();
        _loop.Step();

        // The inner iterator is still waiting when its owner goes, so both finally blocks can only
        // run because the routine is abandoned, the nested one before the one that yielded it.
        Assert.True(routine.IsCanceled);
        Assert.Equal(["inner cleaned", "outer cleaned"], _calls);

        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
            }
            finally
            {
                _calls.Add("outer cleaned");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                // Nothing completes this task, so the wait can't end by itself.
                yield return new TaskCompletionSource().Task;
            }
            finally
            {
                _calls.Add("inner cleaned");
            }
        }
    }

    [Fact]
    public void ARoutineOfADestroyedObjectNeverBegins()
    {
        var owner = new QuarnObject("owner");
        owner.Destroy();
        // Start hands back a routine that is already cancelled and doesn't enter the iterator, not
        // even up to its first yield.
        Assert.True(_loop.World.Routines.Start(Touch(), owner).IsCanceled);
        Assert.Empty(_calls);

        IEnumerator Touch()
        {
            _calls.Add("touched");
            yield return null;
        }
    }

    [Fact]
    public void AFailedTaskEndsTheRoutineWithItsError()
    {
        var failure = new TaskCompletionSource();
        var routine = _loop.World.Routines.Start(Wait(), finished: _ => _calls.Add("finished"));
        failure.SetException(new IOException("disk"));
        _loop.Step();

        // The error is the task's AggregateException with the cause inside. The finished callback
        // runs after a failure as well, but the iterator isn't resumed, so "went on" is missing.
        Assert.IsType<IOException>(Assert.IsType<AggregateException>(routine.Error).InnerException);
        Assert.Equal(["finished"], _calls);

        IEnumerator Wait()
        {
            yield return failure.Task;
            _calls.Add("went on");
        }
    }

    [Fact]
    public void AWaitThatFailsEndsItsOwnRoutineOnly()
    {
        // Both the wait and the finished callback throw. Neither may reach the loop, and the
        // routine's error stays that of the wait.
        var broken = _loop.World.Routines.Start(Wait(new BrokenWait()), finished: _ => throw new InvalidOperationException("nobody listens"));
        var sound = _loop.World.Routines.Start(Wait(null));
        _loop.Step();

        Assert.Equal("broken", broken.Error?.Message);
        Assert.True(sound.IsFinished);

        IEnumerator Wait(IWait? wait)
        {
            yield return wait;
        }
    }

    private sealed class BrokenWait : IWait
    {
        public bool IsWaiting => throw new InvalidOperationException("broken");
    }
}
