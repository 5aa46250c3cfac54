using PvCommon.Timeline;

namespace PvCommon.Updatables;

/// <summary>Plays a timeline on the time of its updates, and completes with it.</summary>
public sealed class TimelineInstruction : AwaitableInstruction
{
    private readonly IDisposable _unsubscriber;

    public TimelineInstruction(Timeline.Timeline timeline)
    {
        ArgumentNullException.ThrowIfNull(timeline);
        Timeline = timeline;
        timeline.Clock = Clock;
        timeline.Start();
        _unsubscriber = timeline.Completed.Subscribe(_ => Complete());
    }

    public InstructionClock Clock { get; } = new();

    public Timeline.Timeline Timeline { get; }

    public override void Update(in UpdateTime time)
    {
        base.Update(time);
        if (!Timeline.IsDisposed)
        {
            Clock.CurrentTime += time.DeltaTime;
            Timeline.Update();
        }
    }

    public override void Dispose()
    {
        // Once only: the timeline may be playing for somebody else by now.
        if (!IsDisposed)
        {
            _unsubscriber.Dispose();
            Timeline.Stop();
            base.Dispose();
        }
    }

    public sealed class InstructionClock : IClock
    {
        public TimeSpan CurrentTime { get; set; }
    }
}
