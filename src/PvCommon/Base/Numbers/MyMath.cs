using System.Numerics;

public static class MyMath
{
    /// <summary>How far a position lies between two others, from 0 to 1. An empty range counts as passed.</summary>
    public static float Normalize(long current, long begin, long end) =>
        end <= begin ? 1 : Clamp((float)(current - begin) / (end - begin), 0, 1);

    public static float Normalize(TimeSpan current, TimeSpan begin, TimeSpan end) => Normalize(current.Ticks, begin.Ticks, end.Ticks);

    public static float Normalize(DateTime current, DateTime begin, DateTime end) => Normalize(current.Ticks, begin.Ticks, end.Ticks);

    public static float Normalize(DateTimeOffset current, DateTimeOffset begin, DateTimeOffset end) =>
        Normalize(current.UtcTicks, begin.UtcTicks, end.UtcTicks);

    public static int Min(int? x, int y) => Math.Min(x ?? y, y);

    public static int Max(int? x, int y) => Math.Max(x ?? y, y);

    /// <summary>Where the limits cross, the upper one wins.</summary>
    public static T Clamp<T>(T value, T min, T max)
        where T : INumber<T> => T.Min(T.Max(min, value), max);

    /// <summary>The remainder that is never negative for a positive divisor.</summary>
    public static int Modulo(int x, int a) => x % a < 0 ? x % a + a : x % a;

    /// <summary>Rounds down for a positive divisor.</summary>
    public static int Div(int dividend, int divisor) => (int)((dividend < 0 ? dividend - (divisor - 1L) : dividend) / divisor);

    public static float Interpolate(float k, float a, float b) => (1 - k) * a + k * b;

    public static double Interpolate(double k, double a, double b) => (1 - k) * a + k * b;
}
