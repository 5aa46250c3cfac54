/*
 * Offers subclasses a thunder attack through Strike, which they call from their own Apply. The
 * lightning starts at strikeFrame of the attack pose, and the damage waits until both the effect
 * and the return to the walk are done.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Calls lightning down on somebody.</summary>
public abstract class SkillLightningBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Thunder;

    protected IEnumerator Strike(Enemy sender, CharacterBase target, int strikeFrame, MainSystem sys)
    {
        yield return sender.StartAttack(strikeFrame);
        sys.Play(SoundEffects.EffectLightning);
        yield return sys.Parallel(SSEffect.Lightning(target.ActualPosition), sender.RestoreWalkAnimation());
        yield return DamageFixed(target, DrawDamage(sys), sender, sys);
    }
}
