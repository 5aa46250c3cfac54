namespace PvCommon.Times;

public static class ElapsedTimeExtensions
{
    public static long GetDeltaTicks(this ElapsedTime a, ElapsedTime b) => a.Value.GetDeltaTicks(b.Value);

    public static long GetDeltaMilliseconds(this ElapsedTime a, ElapsedTime b) => a.Value.GetDeltaMilliseconds(b.Value);
}
