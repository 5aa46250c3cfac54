namespace PvCommon.Geometry;

public readonly struct DoubleArithmetic : IArithmetic<double>
{
    public static double MinValue => double.MinValue;

    public static double MaxValue => double.MaxValue;

    public static double Zero => 0;

    public static double NegativeInfinity => double.NegativeInfinity;

    public static double PositiveInfinity => double.PositiveInfinity;

    public static double Add(double a, double b) => a + b;

    public static double Subtract(double a, double b) => a - b;

    public static double Multiply(double a, double b) => a * b;
}
