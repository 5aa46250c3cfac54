namespace PvCommon.Times;

public static class TimekeeperExtensions
{
    /// <summary>Waits for the time that the timekeeper needs until then. A token that is already cancelled makes the call itself throw.</summary>
    public static Task WaitUntilAsync(this ITimekeeper timekeeper, ElapsedTime time, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        return WaitAsync(time - timekeeper.Elapsed, ct);
    }

    internal static Task WaitAsync(TimeSpan remaining, CancellationToken ct) =>
        remaining <= TimeSpan.Zero ? Task.CompletedTask : Task.Delay(remaining, ct);
}
