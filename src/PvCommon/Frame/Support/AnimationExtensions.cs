using System.Collections;
using Quarn;

namespace PvCommon.Support.Quarn;

/// <summary>
/// Plays clips as tasks, from where they stand or, at their end, from the start. Cancelling jumps to the end and completes
/// the task normally.
/// </summary>
public static class AnimationExtensions
{
    public static Task PlayAsync(this ClipAnimation anim, CancellationToken ct = default) => anim.PlayAsync(null, true, ct);

    public static Task PlayAsync(this ClipAnimation anim, bool isForward, CancellationToken ct = default) =>
        anim.PlayAsync(null, isForward, ct);

    public static Task PlayAsync(this ClipAnimation anim, string? clipName, CancellationToken ct = default) =>
        anim.PlayAsync(clipName, true, ct);

    /// <param name="anim">Has the clips.</param>
    /// <param name="clipName">The clip to play; without a name, the first one.</param>
    /// <param name="isForward">Whether the clip plays forward, or back to its start.</param>
    /// <param name="ct">Ends the clip early.</param>
    public static Task PlayAsync(this ClipAnimation anim, string? clipName, bool isForward, CancellationToken ct = default)
    {
        var clip = anim[clipName];
        clip.Speed = isForward ? Math.Abs(clip.Speed) : -Math.Abs(clip.Speed);
        anim.Play(clip.Name);
        return TaskHelper.StartCoroutine(AwaitStop());

        IEnumerator AwaitStop()
        {
            while (anim.Exists() && anim.IsPlaying)
            {
                if (ct.IsCancellationRequested)
                {
                    clip.Time = isForward ? clip.Length : 0;
                    clip.Sample();
                    anim.Stop();
                    yield break;
                }

                yield return null;
            }
        }
    }
}
