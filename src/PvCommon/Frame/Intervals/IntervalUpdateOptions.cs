namespace PvCommon.Timer;

/// <summary>What an update wants of the next ones; whatever is absent stays as it was.</summary>
public sealed class IntervalUpdateOptions(
    TimeSpan? interval = null, ErrorHandlingMethod? errorHandling = null, bool isFinished = false)
{
    public static IntervalUpdateOptions Finished { get; } = new(isFinished: true);

    public TimeSpan? Interval { get; set; } = interval;

    public ErrorHandlingMethod? ErrorHandling { get; } = errorHandling;

    public bool IsFinished { get; } = isFinished;
}
