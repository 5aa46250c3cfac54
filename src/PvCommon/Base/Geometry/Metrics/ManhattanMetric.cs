/*
 * Measures distance as the sum of the absolute differences on each axis, squared so that it can be
 * compared with the squared radius of a tree search. The explicit axis member gives that search a
 * lower bound from one axis alone.
 */
namespace PvCommon.Geometry;

/// <summary>The sum of the differences on all axes.</summary>
public readonly struct ManhattanMetric<T, TArray, TArrayAccessor, TArithmetic> : IMetric<T, TArray>, IAxisMetric<T>
    where T : IComparable<T>
    where TArray : struct, IFixedArray<T>
    where TArrayAccessor : struct, IFixedArrayAccessor<T, TArray>
    where TArithmetic : struct, IArithmetic<T>
{
    /// <summary>
    /// For (1, 5) and (4, 1) the differences are -3 and 4, the sum is 7 and the result 49.
    /// </summary>
    public T DistanceSquared(TArray a, TArray b)
    {
        var sum = TArithmetic.Zero;
        for (var i = 0; i < TArrayAccessor.Length; i++)
        {
            var difference = TArithmetic.Subtract(TArrayAccessor.At(ref a, i), TArrayAccessor.At(ref b, i));
            // Subtracting a negative difference adds its size, so the arithmetic needs no absolute
            // value.
            sum = difference.CompareTo(TArithmetic.Zero) < 0 ? TArithmetic.Subtract(sum, difference) : TArithmetic.Add(sum, difference);
        }

        return TArithmetic.Multiply(sum, sum);
    }

    /// <summary>
    /// Squaring drops the sign, so the order of a and b doesn't matter.
    /// </summary>
    T IAxisMetric<T>.LeastDistanceSquared(T a, T b, int axis) => TArithmetic.Multiply(TArithmetic.Subtract(a, b), TArithmetic.Subtract(a, b));
}
