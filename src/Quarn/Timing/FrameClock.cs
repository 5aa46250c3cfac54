namespace Quarn;

/// <summary>Counts frames and lets timers follow them. Timers may be made on any thread; they fire on the loop's.</summary>
internal sealed class FrameClock : TimeProvider
{
    private readonly DateTimeOffset _start = DateTimeOffset.Now;
    private readonly Lock _lock = new();
    private readonly PriorityQueue<FrameTimer, (long Due, long Order)> _timers = new();
    private long _timersMade;
    private long _ticks;
    private (int Frame, long Ticks) _speedChanged;

    public int FrameCount { get; private set; }

    public float DeltaTime { get; private set; }

    public double GameTime { get; private set; }

    public float TimeScale { get; set; } = 1;

    public float Speed
    {
        get;
        set
        {
            if (value != field)
            {
                _speedChanged = (FrameCount, _ticks);
                field = value;
            }
        }
    }

    = 1;

    public TimeSpan Elapsed => new(GetTimestamp());

    public DateTime Now => _start.DateTime + Elapsed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    // Counted from the frames, not summed up, so that 6 frames are exactly a tenth of a second.
    public override long GetTimestamp() => Volatile.Read(ref _ticks);

    public override DateTimeOffset GetUtcNow() => _start.ToUniversalTime() + Elapsed;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new FrameTimer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    public void Advance()
    {
        FrameCount++;
        var (frame, ticks) = _speedChanged;
        var stretch = (FrameCount - frame) * TimeSpan.TicksPerSecond / (double)(Time.StepsPerSecond * Speed);
        Volatile.Write(ref _ticks, ticks + (long)stretch);
        DeltaTime = TimeScale / Time.StepsPerSecond;
        GameTime += (double)TimeScale / Time.StepsPerSecond;
    }

    public void FireTimers()
    {
        while (TakeDueTimer() is { } timer)
        {
            timer.Fire();
        }
    }

    internal void Schedule(FrameTimer timer, long due)
    {
        lock (_lock)
        {
            timer.Due = due;
            _timers.Enqueue(timer, (due, _timersMade++));
        }
    }

    private FrameTimer? TakeDueTimer()
    {
        lock (_lock)
        {
            while (_timers.TryPeek(out var timer, out var priority) && priority.Due <= _ticks)
            {
                _timers.Dequeue();

                // A timer that was changed since stands in the queue again with its new time.
                if (timer.Due == priority.Due)
                {
                    timer.Due = FrameTimer.Never;
                    return timer;
                }
            }

            return null;
        }
    }
}
