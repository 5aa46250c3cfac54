namespace PvCommon.Times;

/// <summary>Real time since a moment, by default since its own creation. It goes on while frames stand still.</summary>
public sealed class SimpleTimekeeper(DateTimeOffset startTime) : ITimekeeper
{
    public SimpleTimekeeper()
        : this(DateTimeOffset.UtcNow)
    {
    }

    public DateTimeOffset StartTime { get; } = startTime.ToUniversalTime();

    public ElapsedTime Elapsed => new(DateTimeOffset.UtcNow - StartTime);
}
