namespace PvCommon.Times;

public static class ElapsedTimeExtensions
{
    /// <summary>How far the time has come from the beginning (0) to the end (1); a span without length is over.</summary>
    public static float Normalize(this ElapsedTime current, ElapsedTime begin, ElapsedTime end) =>
        MyMath.Normalize(current.Value, begin.Value, end.Value);

    public static long GetDeltaTicks(this ElapsedTime a, ElapsedTime b) => a.Value.GetDeltaTicks(b.Value);

    public static long GetDeltaMilliseconds(this ElapsedTime a, ElapsedTime b) => a.Value.GetDeltaMilliseconds(b.Value);
}
