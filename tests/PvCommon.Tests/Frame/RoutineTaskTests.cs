using System.Collections;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class RoutineTaskTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly QuarnObject _view = new("view");
    private readonly List<string> _calls = [];

    [Theory]
    [InlineData(5, "")]
    [InlineData(20, "waited ")]
    [InlineData(40, "waited loaded ")]
    public void DestroyingTheCheckObjectEndsTheRoutineAndItsNestedOnes(int frames, string done)
    {
        var task = TaskHelper.StartCoroutine(Show(), _view);
        _loop.Step(frames);
        Assert.False(task.IsCompleted);

        _view.Destroy();
        _loop.Step(20);

        Assert.True(task.IsCanceled);
        Assert.Equal(done + (frames == 40 ? "nested released released" : "released"), string.Join(' ', _calls));

        IEnumerator Show()
        {
            try
            {
                yield return new WaitForSeconds(0.2f);
                _calls.Add("waited");
                yield return TaskHelper.Delay(TimeSpan.FromSeconds(0.2));
                _calls.Add("loaded");
                yield return Nested();
            }
            finally
            {
                _calls.Add("released");
            }
        }

        IEnumerator Nested()
        {
            try
            {
                yield return new WaitForSeconds(10);
            }
            finally
            {
                _calls.Add("nested released");
            }
        }
    }

    [Fact]
    public void ATokenIsNotLookedAtWhileATaskIsAwaited()
    {
        _loop.Step();
        using var cancellation = new CancellationTokenSource();
        var work = new TaskCompletionSource();
        var task = TaskHelper.StartCoroutine(Wait(), cancellation.Token);
        cancellation.Cancel();
        _loop.Step();
        Assert.False(task.IsCompleted);

        work.SetResult();
        _loop.Step();
        Assert.True(task.IsCanceled);

        IEnumerator Wait()
        {
            yield return work.Task;
            _calls.Add("went on");
        }
    }

    [Fact]
    public void ANestedFailureBecomesTheTasksOwn()
    {
        var task = TaskHelper.StartCoroutine(Outer());
        Assert.IsType<IOException>(task.Exception?.InnerException);

        static IEnumerator Outer()
        {
            yield return Inner();
        }

        static IEnumerator Inner()
        {
            yield return Task.CompletedTask;
            throw new IOException("disk");
        }
    }

    [Fact]
    public void TheFirstResultCountsWhileTheRoutineGoesOn()
    {
        var task = TaskHelper.StartCoroutine<int>(Choose, _view);
        Assert.Equal(1, task.Result);
        _loop.Step(2);
        Assert.Equal(["closed"], _calls);

        var silent = TaskHelper.StartCoroutine<int>(_ => Array.Empty<object>().GetEnumerator());
        Assert.Equal(0, silent.Result);

        IEnumerator Choose(Action<int> choose)
        {
            choose(1);
            yield return null;
            choose(2);
            _calls.Add("closed");
        }
    }

    [Fact]
    public void ARoutineStartedOnAPoolThreadRunsOnTheMainThread()
    {
        _loop.Step();
        var main = Environment.CurrentManagedThreadId;
        var task = Task.Run(() => TaskHelper.StartCoroutine<int>(Where));
        Assert.Equal(main, _loop.StepUntilDone(task));

        static IEnumerator Where(Action<int> found)
        {
            yield return null;
            found(Environment.CurrentManagedThreadId);
        }
    }

    [Fact]
    public void ClosingTheWorldCleansUpRoutines()
    {
        var task = TaskHelper.StartCoroutine(Wait());
        _loop.Step();
        _loop.World.Close();
        Assert.True(task.IsCanceled);
        Assert.Equal(["released"], _calls);
        Assert.True(TaskHelper.StartCoroutine(Wait()).IsCanceled);

        IEnumerator Wait()
        {
            try
            {
                yield return new WaitForSeconds(10);
            }
            finally
            {
                _calls.Add("released");
            }
        }
    }

    [Fact]
    public void EngineWaitsCanBeAwaited()
    {
        _loop.Step();
        var task = WaitAsync();
        _loop.Step(5);
        Assert.False(task.IsCompleted);
        _loop.Step();
        Assert.True(task.IsCompletedSuccessfully);

        static async Task WaitAsync() => await new WaitForSeconds(0.1f);
    }
}
