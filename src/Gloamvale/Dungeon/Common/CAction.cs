/*
 * Builds routines that hand a changing value to an action frame by frame. The public Run counts
 * the elapsed time; the Lerp and Ease routines turn it into a value and go through the private
 * Run, whose last step hands over the exact target. EaseFade and Move bind them to an object's
 * opacity or position. QuakeScreen has its own loop, since it must put the camera back.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>Small timed movements. They change only what is seen.</summary>
public static class CAction
{
    private static readonly Vector2[] Quakes =
        [new(-1, 1), default, new(1, -1), default, new(1, 1), default, new(-1, -1)];

    /// <summary>Hands over the elapsed seconds in every frame.</summary>
    public static IEnumerator Run(float duration, Action<float> action)
    {
        for (var elapsed = 0f; elapsed <= duration; elapsed += Time.DeltaTime)
        {
            action(elapsed);
            yield return null;
        }
    }

    public static IEnumerator Lerp(float duration, float fm, float to, Action<float> action) =>
        Run(duration, elapsed => action(fm + Math.Clamp(elapsed / duration, 0, 1) * (to - fm)), () => action(to));

    /// <summary>On the way the depth is 0; only the last call has the destination's.</summary>
    public static IEnumerator Lerp(float duration, Vector3 src, Vector3 dst, Action<Vector3> action) =>
        Run(duration, elapsed => action(Utils.Lerp(src, dst, elapsed / duration, 0)), () => action(dst));

    public static IEnumerator Ease(EaseType easeType, float duration, float src, float dst, Action<float> action) =>
        Run(duration, elapsed => action(UTween.Ease(easeType, src, dst, elapsed / duration)), () => action(dst));

    /// <inheritdoc cref="Lerp(float, Vector3, Vector3, Action{Vector3})"/>
    public static IEnumerator Ease(EaseType easeType, float duration, Vector3 src, Vector3 dst, Action<Vector3> action) =>
        Run(duration, elapsed => action(Ease(easeType, src, dst, elapsed / duration, 0)), () => action(dst));

    public static IEnumerator EaseFade(QuarnObject obj, EaseType easeType, float fm, float to, float duration) =>
        Ease(easeType, duration, fm, to, obj.SetAlpha);

    public static IEnumerator Move(QuarnObject obj, float duration, Vector3 src, Vector3 dst) =>
        Lerp(duration, src, dst, position => obj.Transform.Position = position);

    public static IEnumerator QuakeScreen(float duration)
    {
        var camera = Camera.Main!.Transform;
        // The offsets are added to this place and not to each other, so the camera does not
        // wander; whatever else moves it meanwhile is overwritten.
        var home = camera.Position;
        try
        {
            var elapsed = 0f;
            for (var i = 0; elapsed < duration; i++)
            {
                // With cells of 100 the camera shifts by 4 units on both axes. Every second entry
                // brings it home, but the last shift is followed directly by the first when the
                // table starts over.
                camera.Position = home + new Vector3(Quakes[i % Quakes.Length], 0) * Config.ActualMapChipSize / 25;
                yield return new WaitForSeconds(0.016f);
                elapsed += Time.DeltaTime;
            }
        }
        finally
        {
            camera.Position = home;
        }
    }

    /// <summary>
    /// Frames seldom meet the duration exactly: at 0.03 seconds a frame and a duration of 0.1, the
    /// action last gets 0.09, so arrive has to set the end.
    /// </summary>
    private static IEnumerator Run(float duration, Action<float> action, Action arrive)
    {
        yield return Run(duration, action);
        arrive();
    }

    /// <summary>The point that an eased move has reached.</summary>
    internal static Vector3 Ease(EaseType easeType, Vector3 src, Vector3 dst, float t, float z) =>
        new(UTween.Ease(easeType, src.X, dst.X, t), UTween.Ease(easeType, src.Y, dst.Y, t), z);
}
