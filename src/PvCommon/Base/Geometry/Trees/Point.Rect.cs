/*
 * Bounds regions of space by two corner points, for example to let InPreOrder skip subtrees.
 * Contains treats a point as a box of zero size and leaves the test to Intersects, while Intersect
 * and GetClosestPoint settle each axis independently through Compare and At of the enclosing
 * class. The corners are public mutable fields, and of the methods here only Intersect changes
 * them.
 */
namespace PvCommon.Geometry;

public abstract partial class Point<T, TArithmetic>
{
    public abstract partial class Dimension<TArray, TArrayAccessor>
    {
        /// <summary>A box, faces included. Nothing keeps the lower corner below the upper one.</summary>
        public struct Rect(TArray minPoint, TArray maxPoint)
        {
            public static readonly int Dimension = TArrayAccessor.Length;
            public static readonly Rect Infinite = new(Filled(TArithmetic.NegativeInfinity), Filled(TArithmetic.PositiveInfinity));

            public TArray MinPoint = minPoint;
            public TArray MaxPoint = maxPoint;

            public readonly bool Contains(TArray point) => Intersects(new(point, point));

            public readonly bool Intersects(Rect rect)
            {
                for (var axis = 0; axis < TArrayAccessor.Length; axis++)
                {
                    // One separated axis is enough to rule out an overlap. Equal bounds do not
                    // separate, so on one axis 0 to 5 meets 5 to 9.
                    if (Compare(MaxPoint, rect.MinPoint, axis) < 0 || Compare(rect.MaxPoint, MinPoint, axis) < 0)
                    {
                        return false;
                    }
                }

                return true;
            }

            /// <summary>Shrinks to the common part, which is an inverted box when there is none.</summary>
            public void Intersect(Rect rect)
            {
                for (var axis = 0; axis < TArrayAccessor.Length; axis++)
                {
                    // Takes the larger lower bound and the smaller upper one: 0 to 5 with 3 to 9
                    // gives 3 to 5, while 0 to 2 with 3 to 9 gives the inverted 3 to 2.
                    TArrayAccessor.At(ref MinPoint, axis) = At(Compare(MinPoint, rect.MinPoint, axis) < 0 ? rect.MinPoint : MinPoint, axis);
                    TArrayAccessor.At(ref MaxPoint, axis) = At(Compare(MaxPoint, rect.MaxPoint, axis) > 0 ? rect.MaxPoint : MaxPoint, axis);
                }
            }

            public readonly TArray GetClosestPoint(TArray toPoint)
            {
                for (var axis = 0; axis < TArrayAccessor.Length; axis++)
                {
                    // Clamps one coordinate: with bounds 0 and 5, 7 becomes 5 and 3 stays. The
                    // lower bound is tested first, so it wins in an inverted box where both apply.
                    var closest = Compare(MinPoint, toPoint, axis) > 0 ? MinPoint : Compare(MaxPoint, toPoint, axis) < 0 ? MaxPoint : toPoint;
                    TArrayAccessor.At(ref toPoint, axis) = At(closest, axis);
                }

                return toPoint;
            }

            public override readonly string ToString() => $"{MinPoint}-{MaxPoint}";

            private static TArray Filled(T value)
            {
                var point = TArrayAccessor.New();
                TArrayAccessor.AsSpan(ref point).Fill(value);
                return point;
            }
        }
    }
}
