using System.Numerics;
using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A turn about an axis through the element's middle.</summary>
public sealed partial class RotationAngleAxis : Rotation
{
    public RotationAngleAxis()
    {
    }

    public RotationAngleAxis(Degree angle, double axisX, double axisY, double axisZ) => (Angle, AxisX, AxisY, AxisZ) = (angle, axisX, axisY, axisZ);

    /// <summary>The identity has no axis: its three parts are not numbers.</summary>
    public RotationAngleAxis(Quaternion quaternion)
    {
        double length = new Vector3(quaternion.X, quaternion.Y, quaternion.Z).Length();
        Angle = (2 * Math.Atan2(length, quaternion.W)).Radian().ToDegree();
        (AxisX, AxisY, AxisZ) = (quaternion.X / length, quaternion.Y / length, quaternion.Z / length);
    }

    [BindableProperty] public partial Degree Angle { get; set; }

    [BindableProperty] public partial double AxisX { get; set; }

    [BindableProperty] public partial double AxisY { get; set; }

    [BindableProperty] public partial double AxisZ { get; set; }

    public override bool IsIdentity => Angle.Value == 0;

    internal Vector3 Axis => new((float)AxisX, (float)AxisY, (float)AxisZ);

    /// <summary>Takes the axis as it is, whatever its length.</summary>
    public override Quaternion ToQuaternion() => IsIdentity ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Axis, (float)Angle.ToRadian().Value);
}
