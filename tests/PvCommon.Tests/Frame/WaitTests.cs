/*
 * Pins down the frame in which each kind of wait ends, and how it ends when it is cancelled, loses
 * its component or is started on a wrong thread. The tests step _loop by hand and look at the task
 * before and after the deciding step. They rely on the frame count being 1 after the first step.
 */
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class WaitTests
{
    private readonly FrameLoop _loop = Boot.Start();

    /// <summary>
    /// Each row has a name for the failure message, the steps until the end and the wait.
    /// DelayFrame(n) ends in step n + 1. At about 16.7 ms a frame, 60 ms are over in step 4, but
    /// step 6 only reaches 100 ms, so that wait ends in step 7. Frame 4 is the third step after
    /// frame 1.
    /// </summary>
    public static TheoryData<string, int, Func<CancellationToken, Task>> Waits => new()
    {
        { "no frame", 1, ct => TaskHelper.DelayFrame(0, ct) },
        { "one frame", 2, ct => TaskHelper.DelayFrame(1, ct) },
        { "five frames", 6, ct => TaskHelper.DelayFrame(5, ct) },
        { "a time that ends between two frames", 4, ct => TaskHelper.Delay(60, ct) },
        { "a time that must be passed, not only reached", 7, ct => TaskHelper.Delay(100, ct) },
        { "a condition that holds already", 1, ct => TaskHelper.WaitUntil(_ => true, null, ct).AsTask() },
        { "a condition", 3, ct => TaskHelper.WaitUntil(_ => Time.FrameCount == 4, null, ct).AsTask() },
        { "no sound", 1, _ => TaskHelper.ToTask((ISoundVoice?)null) },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void AWaitEndsInItsFrame(string what, int frames, Func<CancellationToken, Task> wait)
    {
        _loop.Step();
        var task = wait(default);
        // For waits of one frame this steps zero times, so even they must not be complete straight
        // after the call.
        _loop.Step(frames - 1);
        Assert.False(task.IsCompleted, what + " ended too early");
        _loop.Step();
        Assert.True(task.IsCompletedSuccessfully, what + " lasted too long");
    }

    [Fact]
    public void ACancelledWaitEndsNormallyInTheNextFrame()
    {
        using var cancellation = new CancellationTokenSource();
        // The count of -1 does not run out, as the ten steps below show, so all three waits need
        // the token to end.
        Task[] waits =
        [
            TaskHelper.DelayFrame(-1, cancellation.Token),
            TaskHelper.Delay(TimeSpan.FromHours(1), cancellation.Token),
            TaskHelper.WaitUntil(_ => false, null, cancellation.Token).AsTask(),
        ];
        _loop.Step(10);
        cancellation.Cancel();
        // Cancel itself completes nothing; the waits notice it in the next step.
        Assert.All(waits, wait => Assert.False(wait.IsCompleted));
        _loop.Step();
        Assert.All(waits, wait => Assert.True(wait.IsCompletedSuccessfully));

        Assert.True(TaskHelper.DelayFrame(1, cancellation.Token).IsCanceled);
        // A delay of zero is complete at the call, even with a cancelled token.
        Assert.True(TaskHelper.Delay(0, cancellation.Token).IsCompletedSuccessfully);
    }

    [Fact]
    public void GameSecondsEndWithTheirComponent()
    {
        _loop.Step();
        var view = new QuarnObject("view").AddComponent<View>();
        // The float overload counts seconds, so 0.1 is over after six steps.
        var done = TaskHelper.Delay(0.1f, view);
        var abandoned = TaskHelper.Delay(1f, view);
        _loop.Step(6);
        Assert.True(done.IsCompletedSuccessfully);

        view.Object.ActiveSelf = false;
        // On an inactive object a wait is over at once and succeeds, whereas a destroyed one
        // cancels it.
        Assert.True(TaskHelper.Delay(1f, view).IsCompletedSuccessfully);

        view.Object.Destroy();
        _loop.Step();
        Assert.True(abandoned.IsCanceled);
        Assert.True(TaskHelper.Delay(1f, view).IsCanceled);
    }

    [Fact]
    public void CodeAfterAWaitRunsInsideTheFrameThatEndsIt()
    {
        _loop.Step();
        var frames = new List<int>();
        var task = CountAsync();
        _loop.StepUntilDone(task);
        // Each wait takes one step from frame 1 on. A continuation that ran later than its frame
        // would note a higher count.
        Assert.Equal([2, 3, 4], frames);

        async Task CountAsync()
        {
            for (var i = 0; i < 3; i++)
            {
                await TaskHelper.DelayFrame(0);
                frames.Add(Time.FrameCount);
            }
        }
    }

    [Fact]
    public void AWaitOffTheMainThreadFailsAtTheCall()
    {
        _loop.Step();
        Exception? error = null;
        // The task is discarded so that the lambda returns nothing, and Record.Exception sees just
        // what the call itself throws, not a failed task.
        var thread = new Thread(() => error = Record.Exception(() => { _ = TaskHelper.DelayFrame(1); }));
        thread.Start();
        thread.Join();
        Assert.IsType<InvalidOperationException>(error);
    }

    private sealed class View : QuarnBehaviour;
}
