/*
 * Converts both ways; Angle's shared convention makes a round trip agree up to rounding.
 */
using PvCommon.Mathematics;

namespace PvCommon;

public static class PolarVectorExtensions
{
    public static PolarVector ToPoler(this Vector v) => new(v);

    public static Vector ToOrthogonal(this PolarVector v) => v.Radius * v.Angle.DirectionVector;
}
