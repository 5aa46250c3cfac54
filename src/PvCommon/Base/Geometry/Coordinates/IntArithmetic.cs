namespace PvCommon.Geometry;

public readonly struct IntArithmetic : IArithmetic<int>
{
    public static int MinValue => int.MinValue;

    public static int MaxValue => int.MaxValue;

    public static int Zero => 0;

    public static int NegativeInfinity => MinValue;

    public static int PositiveInfinity => MaxValue;

    public static int Add(int a, int b) => a + b;

    public static int Subtract(int a, int b) => a - b;

    public static int Multiply(int a, int b) => a * b;
}
