using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

public static class RotationExtensions
{
    /// <summary>An axis counts by its direction alone, and one without a length turns nothing.</summary>
    public static Quaternion ToQuarnQuaternion(this Rotation rotation) => rotation switch
    {
        RotationAngleAxis turn when turn.Axis.Length() > 0 => Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn.Axis), (float)turn.Angle.ToRadian().Value),
        RotationAngleAxis => Quaternion.Identity,
        _ => rotation.ToQuaternion(),
    };
}
