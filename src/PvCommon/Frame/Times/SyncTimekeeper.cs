namespace PvCommon.Times;

/// <summary>Follows the elapsed time of a remote side, whose answers take an unknown time to arrive.</summary>
/// <param name="synchronize">Asks the remote side; it may have no answer.</param>
public sealed class SyncTimekeeper(Func<Task<ElapsedTime?>> synchronize) : ITimekeeper
{
    public const int QueueLength = 8;

    /// <summary>An answer that takes this much longer than usual says too little about the remote time.</summary>
    public static readonly TimeSpan ErrorThreadhold = TimeSpan.FromMilliseconds(50);

    private readonly Queue<long> _startTimes = new(QueueLength);
    private readonly Queue<long> _delays = new(QueueLength);

    public DateTimeOffset StartTime { get; private set; } = DateTimeOffset.UtcNow;

    public TimeSpan AverageDelay => _delays.Count == 0 ? TimeSpan.Zero : new TimeSpan((long)_delays.Average());

    public ElapsedTime Elapsed => new(DateTimeOffset.UtcNow - StartTime);

    /// <summary>Asks the remote side once. Without an answer, or when that was cancelled, all stays as it was.</summary>
    public async Task Synchronize()
    {
        var asked = DateTimeOffset.UtcNow;
        try
        {
            if (await synchronize() is { } remote)
            {
                StartTime = new DateTimeOffset(Estimate(asked.Ticks, DateTimeOffset.UtcNow.Ticks, remote.Ticks), TimeSpan.Zero);
            }
        }
        catch (OperationCanceledException)
        {
        }
    }

    /// <summary>The local time at which the remote elapsed time was zero, if the remote side answered half-way.</summary>
    private long Estimate(long asked, long answered, long remote)
    {
        var delay = answered - asked;
        var startTime = asked + delay / 2 - remote;
        var isFull = _delays.Count == QueueLength;
        if (!isFull || delay - _delays.Average() < ErrorThreadhold.Ticks)
        {
            if (isFull)
            {
                _delays.Dequeue();
                _startTimes.Dequeue();
            }

            _delays.Enqueue(delay);
            _startTimes.Enqueue(startTime);
        }

        return isFull ? Average(_startTimes) : startTime;
    }

    // Ticks of today are too many to add up, or for a double.
    private static long Average(Queue<long> times)
    {
        var origin = times.Peek();
        return origin + (long)times.Average(time => time - origin);
    }
}
