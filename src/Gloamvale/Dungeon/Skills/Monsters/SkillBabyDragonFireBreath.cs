/*
 * Shoots a fireball the way the monster faces. Apply plays the breath, then Shoot searches the
 * line, has Fly move the ball and deals the damage during the fire effect, while the sender
 * returns to its walk. The target given to Apply isn't used, as the search decides who is hit.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A ball of fire that ends at whoever stands first in its way.</summary>
public sealed class SkillBabyDragonFireBreath(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int BreathFrame = 6;
    private const int DamageFrame = 20;
    private const float Speed = 800;

    // From north clockwise, in cells: where the ball leaves the mouth, and how high it hits.
    private static readonly (float X, float Y, float EndY)[] Offsets =
    [
        (0, 0.8f, 0), (0.3f, 0.3f, 0.3f), (0.7f, 0.2f, 0.2f), (0.4f, -0.1f, 0.1f),
        (0, -0.2f, 0), (-0.4f, -0.1f, 0.1f), (-0.7f, 0.2f, 0.2f), (-0.3f, 0.3f, 0.3f),
    ];

    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Fire;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyBabyDragonFireBreath);
        yield return sender.StartAttack(BreathFrame);
        yield return sys.Parallel(sender.RestoreWalkAnimation(), Shoot(sender, sys));
    }

    private IEnumerator Shoot(Enemy sender, MainSystem sys)
    {
        var line = sys.FindFrontCharacter(sender.Loc, sender.Dir, int.MaxValue);
        // A single-cell character is aimed at where it is drawn, a quad one or an empty line at
        // the cell where the line ends. The ball flies even if nobody is there.
        yield return Fly(sender, line.Target is { IsQuad: false } single ? single.ActualPosition : line.DestinationLoc.ToPosition());
        if (line.Target is not { } target)
        {
            yield break;
        }

        using var fire = SSEffect.GetFire(target, 0);
        fire.Play();
        sys.Play(SoundEffects.EnemyBabyDragonFireHit);
        // The damage waits for this frame of the fire, and the using keeps the effect until the
        // damage is done.
        yield return fire.WaitAnimation(DamageFrame);
        yield return DamageFixed(target, DrawDamage(sys), sender, sys);
    }

    private static IEnumerator Fly(Enemy sender, Vector3 aim)
    {
        var (x, y, endY) = Offsets[(int)sender.Dir];
        var end = aim + new Vector3(0, endY, 0) * Config.ActualMapChipSize;
        var start = Utils.ClampInScreen(end, sender.ActualPosition + new Vector3(x, y, 0) * Config.ActualMapChipSize);
        var ball = ProcFireball.CreateFireball(sender.Dir);
        try
        {
            // Time is distance by speed, so 400 units take 0.5 seconds and the ball is equally
            // fast on each way.
            yield return CAction.Move(ball, Utils.Distance2D(start, end) / Speed, start, end);
        }
        finally
        {
            // Also reached when the coroutine is disposed in mid-flight, so the ball doesn't stay
            // behind.
            ball.Destroy();
        }
    }
}
