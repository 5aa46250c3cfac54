/*
 * Turns clock time into an eased Progress. Start ends any earlier run, resets the counters and
 * sets the state to Playing; after that each Update adds the time passed since the last one,
 * scaled by SpeedRatio, and then stops, repeats or goes on. Stop jumps to the final progress and
 * marks the timeline disposed, which Reset takes back.
 */
namespace PvCommon.Timeline;

/// <summary>A timeline that follows its clock, bent by an easing curve if it has one.</summary>
public class AnimationTimeline : Timeline
{
    private bool _isReversing;
    private int _repeatCount = 1;
    private TimeSpan _startTime;
    private TimeSpan _lastUpdate;
    /// <summary>
    /// Scaled time within the current repeat; with AutoReverse it runs to twice the duration.
    /// </summary>
    private long _progressTicks;

    public EasingFunction? EasingFunction { get; set; }

    /// <summary>Stops the timeline as soon as it answers false.</summary>
    public Func<bool>? IsActive { get; set; }

    /// <summary>Time since the start, pauses included.</summary>
    public TimeSpan PlayingTime => Clock.CurrentTime - _startTime;

    public bool CanRepeat => RepeatBehavior?.AllowsAnother(_repeatCount, PlayingTime) == true;

    public override void Start()
    {
        // Stop must come before Reset, because it sets IsDisposed on a timeline that is still
        // running and Reset clears it.
        Stop();
        Reset();
        State = TimelineState.Playing;
    }

    public override void Stop()
    {
        if (State == TimelineState.Stop)
        {
            return;
        }

        // The end value is set even when stopped early: 0 after a way there and back, otherwise 1,
        // both eased.
        Progress = Ease(AutoReverse ? 0 : 1);
        State = TimelineState.Stop;
        IsDisposed = true;
    }

    public override void Pause() => State = TimelineState.Pause;

    public override void Resume()
    {
        State = TimelineState.Playing;
        // Without this, the next Update would count the whole pause as progress.
        _lastUpdate = Clock.CurrentTime;
    }

    public override void Reset()
    {
        _isReversing = false;
        IsDisposed = false;
        _startTime = _lastUpdate = Clock.CurrentTime;
        _repeatCount = 1;
        _progressTicks = 0;
    }

    public override void Update()
    {
        if (State != TimelineState.Playing)
        {
            return;
        }

        if (IsActive?.Invoke() == false)
        {
            Stop();
            return;
        }

        var now = Clock.CurrentTime;
        _progressTicks += (long)((now - _lastUpdate).Ticks * SpeedRatio);
        _lastUpdate = now;
        Progress = Ease(NextProgress());

        // Measured in unscaled clock time, so this limit can end the timeline in the middle of a
        // repeat.
        if (RepeatBehavior?.IsOver(PlayingTime) == true)
        {
            Stop();
        }
        else if (_progressTicks >= Duration.TimeSpan.Ticks * (AutoReverse ? 2 : 1))
        {
            if (CanRepeat)
            {
                // Time beyond the end of the repeat is dropped, not carried over.
                _progressTicks = 0;
                _isReversing = false;
                _repeatCount++;
            }
            else
            {
                Stop();
            }
        }
    }

    private float NextProgress()
    {
        // A timeline without length is at its end at once.
        var ratio = Duration.TimeSpan == TimeSpan.Zero ? 1 : _progressTicks / (float)Duration.TimeSpan.Ticks;
        // On the way back a ratio of 1.25 gives 0.75.
        var progress = Math.Clamp(_isReversing ? 2 - ratio : ratio, 0, 1);
        // The pass that reaches 1 still returns 1; the way back begins with the next.
        _isReversing ^= AutoReverse && progress == 1;
        return progress;
    }

    private float Ease(float progress) => EasingFunction?.Ease(progress) ?? progress;
}
