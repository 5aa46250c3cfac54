using Quarn;

namespace PvCommon.Times;

/// <summary>Time since a moment, by default since its own creation.</summary>
public sealed class SimpleTimekeeper(DateTimeOffset startTime) : ITimekeeper
{
    public SimpleTimekeeper()
        : this(Time.Provider.GetUtcNow())
    {
    }

    public DateTimeOffset StartTime { get; } = startTime.ToUniversalTime();

    public ElapsedTime Elapsed => new(Time.Provider.GetUtcNow() - StartTime);
}
