/*
 * Holds a displacement as length and angle; the constructors taking vectors derive both from its
 * coordinates.
 */
using PvCommon.Mathematics;

namespace PvCommon;

public readonly record struct PolarVector(float Radius, Angle Angle)
{
    public PolarVector(Vector v)
        : this((float)v.Length, Angle.FromVector(v))
    {
    }

    public PolarVector(Vector origin, Vector destination)
        : this(destination - origin)
    {
    }
}
