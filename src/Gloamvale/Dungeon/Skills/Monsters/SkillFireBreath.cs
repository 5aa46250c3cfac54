/*
 * Breathes flames at the first character in the direction the monster faces, whatever target was
 * passed in. The victim is sought before the pose starts, so without one nothing is shown.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Flames run from the monster's mouth to whoever stands first in their way.</summary>
public sealed class SkillFireBreath(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int BreathFrame = 6;

    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Fire;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        var victim = sys.FindFrontCharacter(sender.Loc, sender.Dir, int.MaxValue).Target;
        // Flames.Spread needs a victim on another cell, or it wouldn't end.
        if (victim is null || victim == sender)
        {
            yield break;
        }

        yield return sender.StartAttack(BreathFrame);
        sys.Play(SoundEffects.EnemyFireBreath);
        using var flames = new Flames();
        yield return flames.Spread(sender, victim);
        // The walk waits for both the damage and the flames.
        yield return sys.Parallel(DamageFixed(victim, DrawDamage(sys), sender, sys), flames.GoOut());
        sender.PlayWalk();
    }
}
