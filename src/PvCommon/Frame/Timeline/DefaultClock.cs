using Quarn;

namespace PvCommon.Timeline;

/// <summary>The time that all waits follow, counted from the start of the calendar.</summary>
public sealed class DefaultClock : IClock
{
    public TimeSpan CurrentTime => new(Time.Now.Ticks);
}
