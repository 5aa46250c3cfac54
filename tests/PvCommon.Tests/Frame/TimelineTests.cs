/*
 * Checks how animations and groups of them run, pause, stop and answer cancellation while frames
 * are stepped by hand. A test starts a timeline, moves time on through _loop where time matters,
 * and then reads the task, the value or the calls noted in a list. Because time is stepped, a
 * length can be stated as a number of frames, with a check just before the end and another just
 * after it.
 */
using System.Numerics;
using PvCommon.Timeline;
using PvCommon.Timeline.Quarn;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class TimelineTests
{
    /// <summary>
    /// These 100 milliseconds pass in six steps of the loop, about 16.7 each, so three steps are
    /// half of them.
    /// </summary>
    private static readonly Duration SixFrames = new(100);

    private readonly FrameLoop _loop = Boot.Start();
    /// <summary>
    /// xunit makes a new instance for each test case, so the list starts empty every time.
    /// </summary>
    private readonly List<float> _progress = [];

    /// <summary>
    /// The arguments are AutoReverse, the repeat count, the steps until the end and the last value.
    /// The way back doubles six frames to 12 and ends at 0, while three cycles take 18 and end at
    /// 1.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 6, 1f)]
    [InlineData(true, 1, 12, 0f)]
    [InlineData(false, 3, 18, 1f)]
    public void ATimelineLastsItsCycles(bool reverses, int count, int frames, float last)
    {
        _loop.Step();
        var animation = new FloatAnimation
        {
            To = 1,
            Duration = SixFrames,
            AutoReverse = reverses,
            RepeatBehavior = new RepeatBehavior(count),
        };
        var task = animation.StartAsync(() => _progress.Add(animation.Value));

        // The pass of the frame in which it starts comes first, and adds no time.
        _loop.Step(frames - 1);
        Assert.False(task.IsCompleted);
        _loop.Step();
        Assert.True(task.IsCompletedSuccessfully);
        Assert.Equal(last, animation.Value);
        // The peak has to be shown exactly, even when the timeline runs back and ends at 0.
        Assert.Contains(1f, _progress);
        Assert.All(_progress, value => Assert.InRange(value, 0, 1));
    }

    [Fact]
    public void CancellingSetsATimelineToItsEndWithoutCallingBack()
    {
        _loop.Step();
        using var cancellation = new CancellationTokenSource();
        var animation = new FloatAnimation { From = 5, To = 9, Duration = SixFrames };
        var task = animation.StartAsync(() => _progress.Add(animation.Value), cancellation.Token);
        _loop.Step(3);
        var calls = _progress.Count;
        cancellation.Cancel();
        _loop.Step();

        // Cancelling jumps from the middle to To and lets the task succeed, so awaiting code goes
        // on without an exception.
        Assert.True(task.IsCompletedSuccessfully);
        Assert.Equal(9, animation.Value);
        Assert.Equal(calls, _progress.Count);
        // A token that is cancelled before the start gives a cancelled task instead.
        Assert.True(animation.StartAsync(cancellation.Token).IsCanceled);
    }

    [Fact]
    public void AnimationsWithoutLengthNeverShowAnythingButTheirEnd()
    {
        var view = new QuarnObject("view");
        var places = new List<float>();
        var animation = new FloatAnimation { From = 5, To = 9 };
        _loop.StepUntilDone(animation.StartAsync(() => places.Add(animation.Value)));
        // One call with the end value is expected; From must not show even for a single frame.
        Assert.Equal([9f], places);

        _loop.StepUntilDone(view.TweenPositionAsync(0, new Vector3(1, 2, 3)));
        Assert.Equal(new Vector3(1, 2, 3), view.Transform.LocalPosition);
    }

    [Fact]
    public void TimeSpentPausedDoesNotCount()
    {
        _loop.Step();
        var animation = new FloatAnimation { To = 1, Duration = SixFrames };
        var task = animation.StartAsync();
        _loop.Step(3);
        animation.Pause();
        _loop.Step(30);
        // Three steps made 50 of the 100 ms, and the 30 steps of the pause add nothing.
        Assert.Equal(0.5f, animation.Progress, 0.01f);

        animation.Resume();
        // Three frames are left, so two are too few and four are enough.
        _loop.Step(2);
        Assert.False(task.IsCompleted);
        _loop.Step(2);
        Assert.True(task.IsCompletedSuccessfully);
    }

    [Fact]
    public void StoppingPublishesProgressThenStateThenCompletion()
    {
        var calls = new List<string>();
        var animation = new AnimationTimeline { Duration = SixFrames };
        using var progress = animation.ProgressChanged.Subscribe(value => calls.Add($"progress {value}"));
        using var state = animation.StateChanged.Subscribe(value => calls.Add(value.Value.ToString()));
        using var completed = animation.Completed.Subscribe(_ => calls.Add("completed"));

        // Disposing before the start tells nothing, and the timeline can still be started
        // afterwards.
        animation.Dispose();
        Assert.Empty(calls);

        animation.Start();
        var end = animation.AsTask();
        Assert.False(end.IsCompleted);
        // Stop publishes within the call, without a step of the loop, and moves progress to 1
        // before it tells the new state.
        animation.Stop();
        Assert.True(end.IsCompletedSuccessfully);
        Assert.Equal(["Playing", "progress 1", "Stop", "completed"], calls);
    }

    [Fact]
    public void AGroupPlaysUntilItsLastChildHasEnded()
    {
        _loop.Step();
        var children = new[] { new FloatAnimation { To = 1, Duration = SixFrames }, new FloatAnimation { To = 1, Duration = new Duration(200) } };
        var group = new TimelineGroup { Children = { children[0], children[1] }, RepeatBehavior = new RepeatBehavior(2) };
        var task = group.StartAsync();
        _loop.Step(6);
        // After 100 ms the short child is at 1 and the long one at 0.5, and the group shows their
        // mean.
        Assert.Equal(0.75f, group.Progress, 0.01f);
        // This makes 22 frames out of two cycles of 12. The short child is through its second run,
        // but the long one still has two frames to go and keeps the group playing.
        _loop.Step(16);
        Assert.Equal(TimelineState.Playing, children[1].State);
        _loop.StepUntilDone(task);
        Assert.Equal(1, group.Progress);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFadeEndsAtItsTargetEvenWhenCancelled(bool isCancelled)
    {
        _loop.Step();
        using var cancellation = new CancellationTokenSource();
        var group = new QuarnObject("page").AddComponent<CanvasGroup>();
        var fade = group.FadeAsync(0, 0.1f, cancellation.Token);
        _loop.Step(3);
        Assert.Equal(0.5f, group.Alpha, 0.01f);
        if (isCancelled)
        {
            cancellation.Cancel();
        }

        // A cancelled fade jumps to its target in the next step; the other needs the remaining
        // three of its six frames.
        _loop.Step(isCancelled ? 1 : 3);
        Assert.True(fade.IsCompletedSuccessfully);
        Assert.Equal(0, group.Alpha);

        // Destroying the object ends a running fade as a success, while a fade begun after that is
        // cancelled at the call.
        var abandoned = group.FadeAsync(1, 0.1f);
        group.Object.Destroy();
        _loop.Step();
        Assert.True(abandoned.IsCompletedSuccessfully);
        Assert.True(group.FadeAsync(1, 0.1f).IsCanceled);
    }
}
