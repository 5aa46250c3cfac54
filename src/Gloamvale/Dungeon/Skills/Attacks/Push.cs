using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>How somebody is pushed over the floor.</summary>
internal static class Push
{
    private const float Speed = 1200;
    private const float Bump = 0.55f;

    /// <summary>What it costs to be run into.</summary>
    public static int CalcInvolvedDamage(CharacterBase target, int damage) => Utils.IsMetalBody(target) ? 1 : damage;

    /// <param name="pushed">Slides away from its cell.</param>
    /// <param name="pusher">Stands behind it.</param>
    /// <param name="to">The cell where it will come to rest.</param>
    /// <param name="isBlocked">Whether it runs into something behind that cell.</param>
    /// <param name="moved">Called after every bit of the way.</param>
    public static IEnumerator Slide(CharacterBase pushed, CharacterBase pusher, Loc to, bool isBlocked, Action? moved = null)
    {
        var (src, dst, z) = (pushed.Loc.ToPosition(), to.ToPosition(), pushed.PositionZ);
        if (isBlocked)
        {
            var way = pusher.Toward(pushed).Delta();
            dst += new Vector3(way.Col, -way.Row, 0) * Bump * Config.ActualMapChipSize;
        }

        var duration = Utils.Distance2D(src, dst) / Speed;
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Time.DeltaTime;
            pushed.Position = Utils.Lerp(src, dst, elapsed / duration, z);
            moved?.Invoke();
            yield return null;
        }
    }

    /// <summary>Comes to rest. A sleeper sleeps on.</summary>
    public static void Stop(CharacterBase pushed, Loc to)
    {
        if (pushed.IsStatus(StatusType.DeepSleep))
        {
            pushed.PlaySleep();
        }
        else
        {
            pushed.PlayWalk();
        }

        pushed.UpdateLoc(to);
    }
}
