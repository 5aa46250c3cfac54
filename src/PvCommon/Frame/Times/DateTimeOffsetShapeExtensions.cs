namespace PvCommon.Times;

public static class DateTimeOffsetShapeExtensions
{
    /// <summary>Waits as long as the clock lacks now; throws at once when already cancelled.</summary>
    public static Task WaitUntilAsync(this IDateTimeOffsetShape shape, DateTimeOffset target, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        return TimekeeperExtensions.WaitAsync(target - shape.Now, ct);
    }
}
