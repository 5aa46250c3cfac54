using System.Numerics;
using Quarn;

namespace PvCommon.Timeline.Quarn;

/// <summary>Moves a scene object within its parent; the duration is in seconds.</summary>
public static class TweenExtensions
{
    public static Task TweenPositionAsync(this QuarnObject go, float duration, Vector3 to, EasingMode? mode = null) =>
        go.TweenPositionAsync(duration, go.Transform.LocalPosition, to, mode);

    public static Task TweenPositionAsync(
        this QuarnObject go, float duration, Vector3 from, Vector3 to, EasingMode? mode = null) =>
        go.Transform.TweenPositionAsync(from, to, duration, TransformExtensions.Sine(mode));
}
