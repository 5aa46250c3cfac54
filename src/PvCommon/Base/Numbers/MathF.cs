namespace PvCommon.Mathematics;

/// <summary>Single-precision functions that are computed in double precision.</summary>
/// <remarks>In the root namespace it would silently replace <see cref="System.MathF"/> in the whole library.</remarks>
public static class MathF
{
    public const float PI = (float)Math.PI;

    public static float Cos(float x) => (float)Math.Cos(x);

    public static float Sin(float x) => (float)Math.Sin(x);

    public static float Atan(float x) => (float)Math.Atan(x);

    /// <summary>A half goes to the even neighbour.</summary>
    public static float Round(float x) => (float)Math.Round(x);
}
