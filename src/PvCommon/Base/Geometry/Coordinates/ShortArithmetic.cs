namespace PvCommon.Geometry;

public readonly struct ShortArithmetic : IArithmetic<short>
{
    public static short MinValue => short.MinValue;

    public static short MaxValue => short.MaxValue;

    public static short Zero => 0;

    public static short NegativeInfinity => MinValue;

    public static short PositiveInfinity => MaxValue;

    public static short Add(short a, short b) => (short)(a + b);

    public static short Subtract(short a, short b) => (short)(a - b);

    public static short Multiply(short a, short b) => (short)(a * b);
}
