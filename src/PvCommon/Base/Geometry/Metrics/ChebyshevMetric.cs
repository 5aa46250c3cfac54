namespace PvCommon.Geometry;

/// <summary>The largest difference on any axis.</summary>
public readonly struct ChebyshevMetric<T, TArray, TArrayAccessor, TArithmetic> : IMetric<T, TArray>, IAxisMetric<T>
    where T : IComparable<T>
    where TArray : struct, IFixedArray<T>
    where TArrayAccessor : struct, IFixedArrayAccessor<T, TArray>
    where TArithmetic : struct, IArithmetic<T>
{
    public T DistanceSquared(TArray a, TArray b)
    {
        var largest = TArithmetic.Zero;
        for (var i = 0; i < TArrayAccessor.Length; i++)
        {
            var difference = TArithmetic.Subtract(TArrayAccessor.At(ref a, i), TArrayAccessor.At(ref b, i));
            largest = Max(largest, Max(difference, TArithmetic.Subtract(TArithmetic.Zero, difference)));
        }

        return TArithmetic.Multiply(largest, largest);
    }

    T IAxisMetric<T>.LeastDistanceSquared(T a, T b, int axis) => TArithmetic.Multiply(TArithmetic.Subtract(a, b), TArithmetic.Subtract(a, b));

    private static T Max(T x, T y) => x.CompareTo(y) < 0 ? y : x;
}
