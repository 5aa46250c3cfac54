/*
 * Casts, shows ice on the target and deals ice damage. The damage waits until the ice has reached
 * its damage frame and the sender is back in its walk.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillReflectorIceAttack(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CastFrame = 5;
    private const int DamageFrame = 30;

    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Ice;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        yield return sender.StartAttack(CastFrame);
        // Kept until the end of Apply, so the ice outlasts the damage.
        using var ice = SSEffect.GetIce(target);
        ice.Play();
        sys.Play(SoundEffects.EffectIceballHit);
        yield return sys.Parallel(ice.WaitAnimation(DamageFrame), sender.PlaybackWalkIfNot());
        yield return DamageFixed(target, DrawDamage(sys), sender, sys);
    }
}
