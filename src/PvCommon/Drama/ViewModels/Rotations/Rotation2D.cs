using System.Numerics;
using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A turn in the plane of the screen, counterclockwise.</summary>
public sealed partial class Rotation2D : Rotation
{
    public Rotation2D()
    {
    }

    public Rotation2D(Degree angle) => Angle = angle;

    public Rotation2D(double centerX, double centerY, Degree angle)
        : this(new Point(centerX, centerY), angle)
    {
    }

    public Rotation2D(Point? center, Degree angle) => (Center, Angle) = (center, angle);

    /// <summary>Takes the part of a rotation that lies in the screen.</summary>
    public Rotation2D(Quaternion q)
        : this(Math.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)).Radian().ToDegree())
    {
    }

    /// <summary>The point that stays in place, from the element's upper left corner; null for its middle.</summary>
    [BindableProperty] public partial Point? Center { get; set; }

    [BindableProperty] public partial Degree Angle { get; set; }

    public override bool IsIdentity => Angle.Value == 0;

    public override Quaternion ToQuaternion() => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)Angle.ToRadian().Value);
}
