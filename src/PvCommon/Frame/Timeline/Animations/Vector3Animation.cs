/*
 * Moves each component linearly from From to To by Progress.
 */
using System.Numerics;

namespace PvCommon.Timeline.Quarn;

public sealed class Vector3Animation : ValueAnimation<Vector3>
{
    public override Vector3 Value => From + (To - From) * Progress;
}
