namespace PvCommon.Geometry;

public readonly struct FloatArithmetic : IArithmetic<float>
{
    public static float MinValue => float.MinValue;

    public static float MaxValue => float.MaxValue;

    public static float Zero => 0;

    public static float NegativeInfinity => float.NegativeInfinity;

    public static float PositiveInfinity => float.PositiveInfinity;

    public static float Add(float a, float b) => a + b;

    public static float Subtract(float a, float b) => a - b;

    public static float Multiply(float a, float b) => a * b;
}
