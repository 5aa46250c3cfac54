namespace PvCommon.Geometry;

/// <summary>How coordinates are calculated with. Whole numbers wrap, and their limits stand in for the infinities.</summary>
public interface IArithmetic<T>
{
    static abstract T MinValue { get; }

    static abstract T MaxValue { get; }

    static abstract T Zero { get; }

    static abstract T NegativeInfinity { get; }

    static abstract T PositiveInfinity { get; }

    static abstract T Add(T a, T b);

    static abstract T Subtract(T a, T b);

    static abstract T Multiply(T a, T b);
}
