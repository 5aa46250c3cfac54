namespace PvCommon.Geometry;

/// <summary>
/// Binds the type parameters of the search trees step by step, so that a tree has a short name such as
/// <c>Int._2.Euclidean.KdTree&lt;string&gt;</c>. All of them are value types, so no call is dispatched at run time.
/// </summary>
public abstract partial class Point<T, TArithmetic>
    where T : unmanaged, IComparable<T>, IEquatable<T>
    where TArithmetic : struct, IArithmetic<T>
{
    public abstract class _1 : Dimension<Fixed1<T>.Array, Fixed1<T>>;

    public abstract class _2 : Dimension<Fixed2<T>.Array, Fixed2<T>>;

    public abstract class _3 : Dimension<Fixed3<T>.Array, Fixed3<T>>;

    public abstract class _4 : Dimension<Fixed4<T>.Array, Fixed4<T>>;

    public abstract partial class Dimension<TArray, TArrayAccessor>
        where TArray : struct, IFixedArray<T>
        where TArrayAccessor : struct, IFixedArrayAccessor<T, TArray>
    {
        private static T At(TArray point, int axis) => TArrayAccessor.At(ref point, axis);

        private static int Compare(TArray a, TArray b, int axis) => At(a, axis).CompareTo(At(b, axis));

        private static int Increment(int axis) => axis + 1 < TArrayAccessor.Length ? axis + 1 : 0;

        public abstract partial class Metric<TMetric>
            where TMetric : struct, IMetric<T, TArray>;

        public abstract class Euclidean : Metric<EuclideanMetric<T, TArray, TArrayAccessor, TArithmetic>>;

        public abstract class Manhattan : Metric<ManhattanMetric<T, TArray, TArrayAccessor, TArithmetic>>;

        public abstract class Chebyshev : Metric<ChebyshevMetric<T, TArray, TArrayAccessor, TArithmetic>>;
    }
}
