/*
 * Animates a transform along two paths. The horizontal slides go through BringAsync, which
 * animates a single number, while scale and position go through TweenAsync, which animates a
 * vector. Both hand StartAsync a callback that writes the animation's current value to the
 * transform whenever progress changes. No cancellation token is passed on.
 */
using System.Numerics;
using Quarn;

namespace PvCommon.Timeline.Quarn;

/// <summary>Moves and scales a transform within its parent; durations are in seconds.</summary>
public static class TransformExtensions
{
    private const int BringMilliseconds = 200;

    /// <summary>Slides in from the given x to 0.</summary>
    public static Task BringInAsync(this Transform? t, float fromX)
    {
        // A transform that is null or whose object is gone counts as done, so callers can await
        // the slide without checking first.
        if (t is null || !t.Object.Exists())
        {
            return Task.CompletedTask;
        }

        // The callback runs only when progress changes, so without this the transform would stay
        // at its old place until then.
        SetX(t, fromX);
        return t.BringAsync(fromX, 0, EasingMode.EaseOut);
    }

    /// <summary>Slides out to the given x.</summary>
    public static Task BringOutAsync(this Transform? t, float toX) => t is null || !t.Object.Exists()
        ? Task.CompletedTask
        : t.BringAsync(t.LocalPosition.X, toX, EasingMode.EaseIn);

    public static Task BringAsync(this Transform t, float fromX, float toX, EasingMode? mode = null)
    {
        var animation = new FloatAnimation
        {
            From = fromX,
            To = toX,
            Duration = new Duration(BringMilliseconds),
            EasingFunction = Sine(mode),
        };
        return animation.StartAsync(() => SetX(t, animation.Value));
    }

    /// <summary>
    /// Reads the current scale once, at the call, as the starting point.
    /// </summary>
    public static Task TweenScaleAsync(this Transform t, Vector3 to, float duration, EasingFunction? easingFunction = null) =>
        t.TweenScaleAsync(t.LocalScale, to, duration, easingFunction);

    public static Task TweenScaleAsync(
        this Transform t, Vector3 from, Vector3 to, float duration, EasingFunction? easingFunction = null) =>
        TweenAsync(from, to, duration, easingFunction, value => t.LocalScale = value);

    public static Task TweenPositionAsync(this Transform t, Vector3 to, float duration, EasingFunction? easingFunction = null) =>
        t.TweenPositionAsync(t.LocalPosition, to, duration, easingFunction);

    public static Task TweenPositionAsync(
        this Transform t, Vector3 from, Vector3 to, float duration, EasingFunction? easingFunction = null) =>
        TweenAsync(from, to, duration, easingFunction, value => t.LocalPosition = value);

    /// <summary>
    /// Without a mode the result is null, which leaves the animation with no easing function.
    /// </summary>
    internal static SineEase? Sine(EasingMode? mode) => mode is { } given ? new SineEase(given) : null;

    private static Task TweenAsync(
        Vector3 from, Vector3 to, float duration, EasingFunction? easingFunction, Action<Vector3> apply)
    {
        var animation = new Vector3Animation
        {
            From = from,
            To = to,
            Duration = Duration.FromSeconds(duration),
            EasingFunction = easingFunction,
        };
        return animation.StartAsync(() => apply(animation.Value));
    }

    /// <summary>
    /// Replaces the whole vector, keeping Y and Z: (5, 2, 3) with x 0 becomes (0, 2, 3).
    /// </summary>
    private static void SetX(Transform t, float x) => t.LocalPosition = t.LocalPosition with { X = x };
}
