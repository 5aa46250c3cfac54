namespace PvCommon.Geometry;

public readonly struct LongArithmetic : IArithmetic<long>
{
    public static long MinValue => long.MinValue;

    public static long MaxValue => long.MaxValue;

    public static long Zero => 0;

    public static long NegativeInfinity => MinValue;

    public static long PositiveInfinity => MaxValue;

    public static long Add(long a, long b) => a + b;

    public static long Subtract(long a, long b) => a - b;

    public static long Multiply(long a, long b) => a * b;
}
