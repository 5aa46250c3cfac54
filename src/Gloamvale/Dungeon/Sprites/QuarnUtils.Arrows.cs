using System.Numerics;

namespace InGame;

public static partial class QuarnUtils
{
    /// <summary>Turns something that points south.</summary>
    public static void Turn(QuarnObject target, Dir dir) => target.Transform.LocalRotation =
        Quaternion.CreateFromAxisAngle(Vector3.UnitZ, GetArrowImageRotationAngle(dir).Z * MathF.PI / 180);

    /// <summary>Turns a picture of an arrow that points south; in degrees.</summary>
    public static Vector3 GetArrowImageRotationAngle(Dir dir) =>
        new(0, 0, (uint)dir < 8 ? (180 + 360 - (int)dir * 45) % 360 : 0);
}
