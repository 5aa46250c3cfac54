using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>Places, scales and delays of what the dungeon shows; no rule depends on them.</summary>
public static partial class Utils
{
    private const float StraightReach = 4.4f;
    private const float DiagonalReach = 6;

    /// <summary>The length of a tile's pixels in the world.</summary>
    public static float Dot2Size(float dots) => Config.ActualMapChipSize * dots / Config.MapChipPngSize;

    public static float CalcActualSize(float pngSize) => Dot2Size(pngSize);

    /// <summary>The scale at which a plain picture, 100 pixels a unit, fits the cells.</summary>
    public static float CalcMapChipScaleFactor() => Config.ActualMapChipSize * 100 / Config.MapChipPngSize;

    public static Vector3 GetMapChipScale()
    {
        var scale = CalcMapChipScaleFactor();
        return new Vector3(scale, scale, 1);
    }

    public static Vector3 GetKinemoraScale() => new(Config.KinemoraScale, Config.KinemoraScale, 1);

    public static float GameScreenRadius() => Config.ActualMapChipSize * StraightReach / 0.70710677f;

    public static float GetCameraOffsetY() =>
        -Dot2Size(DebugConfig.CameraOffsetY) - Config.CameraOffsetYForAdBanner;

    public static Vector3 GetCameraOffset() => new(0, GetCameraOffsetY(), 0);

    public static Vector3 Lerp(Vector3 a, Vector3 b, float t, float z) =>
        SubstituteZ(Vector3.Lerp(a, b, Math.Clamp(t, 0, 1)), z);

    public static Vector3 SubstituteZ(Vector3 position, float z) => position with { Z = z };

    public static float Sq(float x) => x * x;

    public static float Distance2D(Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Y), new Vector2(b.X, b.Y));

    /// <summary>The target, or the point on the way to it that lies within the limit.</summary>
    public static Vector3 ClampIn(Vector3 src, Vector3 dst, float limit)
    {
        if (Distance2D(src, dst) <= limit)
        {
            return dst;
        }

        var way = new Vector2(dst.X - src.X, dst.Y - src.Y);
        var direction = way.Length() < 0.00001f ? Vector2.Zero : Vector2.Normalize(way);
        return new Vector3(src.X + limit * direction.X, src.Y + limit * direction.Y, dst.Z);
    }

    /// <summary>Keeps a flight's end near enough to be seen.</summary>
    public static Vector3 ClampInScreen(Vector3 src, Vector3 dst)
    {
        var isStraight = IsNearlyEqual(src.X, dst.X) || IsNearlyEqual(src.Y, dst.Y);
        return ClampIn(src, dst, (isStraight ? StraightReach : DiagonalReach) * Config.ActualMapChipSize);
    }

    /// <summary>Makes a sprite animation at the scale of the dungeon.</summary>
    public static QuarnObject CreateKinemoraQuarnObject(Transform? parent, string path, Vector3 position = default)
    {
        var copy = AssetBundleAssetLoader.Load<Template>(path).Instantiate();
        copy.Transform.SetParent(parent);
        copy.Transform.LocalScale = GetKinemoraScale();
        copy.Transform.Position = position;
        return copy;
    }

    public static IEnumerator DelayThen(float seconds, IEnumerator continuation)
    {
        yield return new WaitForSeconds(seconds);
        yield return continuation;
    }

    public static IEnumerator DelayThen(float seconds, Action action)
    {
        yield return new WaitForSeconds(seconds);
        action();
    }

    private static bool IsNearlyEqual(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
}
