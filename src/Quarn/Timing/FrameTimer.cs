namespace Quarn;

internal sealed class FrameTimer(FrameClock clock, TimerCallback callback, object? state) : ITimer
{
    public const long Never = -1;

    private TimeSpan _period = Timeout.InfiniteTimeSpan;

    public long Due { get; set; } = Never;

    public bool Change(TimeSpan dueTime, TimeSpan period)
    {
        _period = period;
        if (dueTime == Timeout.InfiniteTimeSpan)
        {
            Due = Never;
        }
        else
        {
            clock.Schedule(this, clock.GetTimestamp() + dueTime.Ticks);
        }

        return true;
    }

    public void Fire()
    {
        if (_period > TimeSpan.Zero)
        {
            clock.Schedule(this, clock.GetTimestamp() + _period.Ticks);
        }

        Guard.Run(() => callback(state), this);
    }

    public void Dispose() => Due = Never;

    public ValueTask DisposeAsync()
    {
        Dispose();
        return ValueTask.CompletedTask;
    }
}
