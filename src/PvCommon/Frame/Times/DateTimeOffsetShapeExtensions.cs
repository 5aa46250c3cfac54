namespace PvCommon.Times;

public static class DateTimeOffsetShapeExtensions
{
    /// <summary>Waits for the time that is left on the clock until the target. A token that is already cancelled makes the call itself throw.</summary>
    public static Task WaitUntilAsync(this IDateTimeOffsetShape shape, DateTimeOffset target, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        return TimekeeperExtensions.WaitAsync(target - shape.Now, ct);
    }
}
