using System.Numerics;

namespace PvCommon.Support.Quarn;

/// <summary>From angles counted against the clock from the x axis to those counted with the clock from the y axis.</summary>
public static class AngleExtensions
{
    public static float ToQuarnDegree(this Angle v) => 90 - v.Degree;

    public static Vector3 ToQuarnEularZ(this Angle v) => new(0, 0, v.ToQuarnDegree());
}
