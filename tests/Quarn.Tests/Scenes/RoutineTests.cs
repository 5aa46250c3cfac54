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
        for (var i = 1; i < frames; i++)
        {
            _loop.Step();
        }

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

        Assert.IsType<IOException>(Assert.IsType<AggregateException>(routine.Error).InnerException);
        Assert.Equal(["finished"], _calls);

        IEnumerator Wait()
        {
            yield return failure.Task;
            _calls.Add("went on");
        }
    }
}
