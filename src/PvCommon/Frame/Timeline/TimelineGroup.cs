/*
 * Runs a set of timelines as one. Start launches the children, and each Update passes on to them,
 * averages their progress, then decides whether to go on, repeat or stop. The start time and the
 * cycle count, both set by Start and Reset, feed that decision.
 */
using Quarn;

namespace PvCommon.Timeline;

/// <summary>Plays its children together, each on its own clock, and repeats when all have ended. It can be started once.</summary>
public sealed class TimelineGroup : Timeline
{
    private readonly List<Timeline> _children = [];
    private int _repeatCount;
    private DateTime _startTime;

    public TimelineGroup() => Duration = Duration.Auto;

    public ICollection<Timeline> Children => _children;

    public TimeSpan PlayingTime => Time.Now - _startTime;

    public bool CanRepeat => RepeatBehavior?.AllowsAnother(_repeatCount, PlayingTime) == true;

    public override void Start()
    {
        _startTime = Time.Now;
        _repeatCount = 1;
        State = TimelineState.Playing;
        _children.ForEach(static child => child.Start());
    }

    public override void Stop()
    {
        State = TimelineState.Stop;
        _children.ForEach(static child => child.Stop());
        // Comes last because setting it publishes the completion, after the children were told to
        // stop.
        IsDisposed = true;
    }

    public override void Pause()
    {
        State = TimelineState.Pause;
        _children.ForEach(static child => child.Pause());
    }

    public override void Resume()
    {
        State = TimelineState.Playing;
        _children.ForEach(static child => child.Resume());
    }

    public override void Reset()
    {
        _startTime = Time.Now;
        _repeatCount = 1;
        _children.ForEach(static child => child.Reset());
    }

    public override void Update()
    {
        _children.ForEach(static child => child.Update());
        // Children at 1 and 0.5 give 0.75; an empty group counts as complete, which avoids
        // dividing by zero.
        Progress = _children.Count == 0 ? 1 : _children.Sum(static child => child.Progress) / _children.Count;

        // Checked before the children, so a time limit cuts a running cycle short.
        if (RepeatBehavior?.IsOver(PlayingTime) == true)
        {
            Stop();
        }
        else if (_children.TrueForAll(static child => child.IsDisposed))
        {
            // With a count of 3, the cycles played are 1, 2, then 3, where it stops.
            if (CanRepeat)
            {
                _children.ForEach(static child => child.Start());
                _repeatCount++;
            }
            else
            {
                Stop();
            }
        }
    }
}
