using System.Numerics;

namespace InGame;

public static partial class QuarnUtils
{
    /// <summary>Turns a picture of an arrow that points south; in degrees.</summary>
    public static Vector3 GetArrowImageRotationAngle(Dir dir) =>
        new(0, 0, (uint)dir < 8 ? (180 + 360 - (int)dir * 45) % 360 : 0);
}
