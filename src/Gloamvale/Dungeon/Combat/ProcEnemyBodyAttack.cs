/*
 * The monster's position is driven by the frame number of its attack animation. Run moves it to
 * the target, then starts the given routine and the way back side by side, and ends when both are
 * done.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A monster throws itself at its target and goes back.</summary>
public static class ProcEnemyBodyAttack
{
    private const int HitFrame = 7;
    private const int BackFrame = 11;
    private const float ForthFrames = 6;
    private const float BackFrames = 19;
    private const float QuadReach = 1.3f;

    /// <summary>The given routine is what happens when it arrives.</summary>
    public static IEnumerator Run(Enemy sender, CharacterBase target, IEnumerator proc, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyBodyAttack);
        sender.PlayAttack();
        sender.ShowLunge(HitFrame);
        var src = sender.Position;
        var dst = CharacterUtils.CalcEnemyAttackDstPosition(sender, target);
        if (sender.IsQuad)
        {
            // A large monster goes 1.3 times the way, so a distance of 100 becomes 130; Z is kept
            // from the unstretched goal.
            dst = (src + (dst - src) * QuadReach) with { Z = dst.Z };
        }

        // Frame 3 is half way (3 / 6) and frame 6 is the goal. The loop also ends if the animation
        // stops early, so the blow still follows.
        while (sender.IsAnimationRunning && sender.AnimationFrameNoNow < HitFrame)
        {
            sender.Position = Utils.Lerp(src, dst, sender.AnimationFrameNoNow / ForthFrames, dst.Z);
            yield return null;
        }

        yield return sys.Parallel(proc, BodyAttackBackAnimation(sender, src, dst));
    }

    private static IEnumerator BodyAttackBackAnimation(Enemy actor, Vector3 src, Vector3 dst)
    {
        yield return actor.WaitAnimation(BackFrame);
        while (actor.IsAnimationRunning)
        {
            // The 1 added makes frame 11 the first step back, 1 / 19, and frame 29 the last, 19 /
            // 19.
            actor.Position = Utils.Lerp(dst, src, (actor.AnimationFrameNoNow - BackFrame + 1) / BackFrames, dst.Z);
            yield return null;
        }

        // Set outright, so the monster stands exactly where it began even if the animation ended
        // before the last step.
        actor.Position = src;
        actor.PlayWalk();
    }
}
