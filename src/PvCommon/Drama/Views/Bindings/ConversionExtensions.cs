using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>From the values of a scene to those of the engine.</summary>
public static class ConversionExtensions
{
    public static float ToFloat(this byte value) => value / 255f;

    public static global::Quarn.Color ToQuarnColor(this Color color) => new(color.R.ToFloat(), color.G.ToFloat(), color.B.ToFloat(), color.A.ToFloat());

    /// <summary>The engine's y grows upwards.</summary>
    public static Vector2 ToQuarnPosition(this Point point) => new((float)point.X, -(float)point.Y);

    public static Vector2 ToQuarnVector2(this Point point) => new((float)point.X, (float)point.Y);

    /// <summary>A point of an element of this size as a pivot, from (0, 0) lower left to (1, 1).</summary>
    public static Vector2 ToQuarnVector2(this Point point, double width, double height) => new((float)(point.X / width), 1 - (float)(point.Y / height));

    public static Vector2 ToQuarnVector2(this Size size) => new((float)size.Width, (float)size.Height);

    public static Vector2 ToQuarnVector2(this Scale scale) => new((float)scale.ScaleX, (float)scale.ScaleY);

    public static Vector3 ToQuarnVector3(this Scale scale) => new(scale.ToQuarnVector2(), 1);

    /// <summary>An axis counts by its direction alone, and one without a length turns nothing.</summary>
    public static Quaternion ToQuarnQuaternion(this Rotation rotation) => rotation switch
    {
        RotationAngleAxis turn when turn.Axis.Length() > 0 => Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn.Axis), (float)turn.Angle.ToRadian().Value),
        RotationAngleAxis => Quaternion.Identity,
        _ => rotation.ToQuaternion(),
    };
}
