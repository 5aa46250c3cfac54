/*
 * Turns to the target, casts, and strikes it with a gravity ball while the walk pose returns. The
 * dragon's beam skill shares DarknessReduction, which leaves damage unchanged without the ability
 * and keeps it at 1 or more with it.
 */
using System.Collections;

namespace InGame;

public sealed class SkillBossSkillAttack(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CastFrame = 20;

    /// <summary>What protects from devils helps here too.</summary>
    public static int DarknessReduction(CharacterBase target, int damage) =>
        target.GetAbilityProductValue(AbilityType.DevilProtector, value => value / 100f) is { } protection
            ? Math.Max(1, (int)(damage + (1 - protection) * damage))
            : damage;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sender.TurnAround(target);
        yield return sender.StartSkill(CastFrame);
        yield return sys.Parallel(GravityBall.Strike(target, Damage, sys, scale: 1), sender.RestoreWalkAnimation());

        // Passed as a function, so the damage is drawn when Strike calls it.
        IEnumerator Damage() => DamageFixed(target, DarknessReduction(target, DrawDamage(sys)), sender, sys);
    }
}
