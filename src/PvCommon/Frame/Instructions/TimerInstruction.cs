/*
 * Calls back at an interval measured by adding up update times. It goes on until it is disposed,
 * which the callback can do through the timer it receives.
 */
namespace PvCommon.Updatables;

/// <summary>Ticks at most once per update, and counts the next interval from that update.</summary>
public sealed class TimerInstruction(TimeSpan interval, Action<TimerInstruction, object?> tick, object? state) : ContinualInstruction
{
    private readonly Action<TimerInstruction, object?> _tick = tick ?? throw new ArgumentNullException(nameof(tick));
    private TimeSpan _sinceTick;

    /// <summary>
    /// A null is passed on as null, so that the main constructor refuses it; wrapped in a lambda,
    /// it would fail only at the first tick.
    /// </summary>
    public TimerInstruction(TimeSpan interval, Action tick)
        : this(interval, tick is null ? null! : (_, _) => tick(), null)
    {
    }

    public TimerInstruction(TimeSpan interval, Action<TimerInstruction> tick)
        : this(interval, tick is null ? null! : (timer, _) => tick(timer), null)
    {
    }

    public TimeSpan Interval { get; } =
        interval > TimeSpan.Zero ? interval : throw new ArgumentException("Timer interval must be greater than zero.", nameof(interval));

    public override void Update(in UpdateTime time)
    {
        _sinceTick += time.DeltaTime;
        if (_sinceTick >= Interval)
        {
            // The excess is dropped: at an interval of 1 s, an update of 2.5 s ticks once and the
            // other 1.5 s are lost.
            _sinceTick = TimeSpan.Zero;
            _tick(this, state);
        }
    }
}
