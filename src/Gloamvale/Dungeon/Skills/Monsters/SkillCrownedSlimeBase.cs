/*
 * Runs the cast and the lightning for its subclasses, which can't override the sealed Apply but
 * can still choose the damage attribute. Strike deals the damage after the lightning effect has
 * ended, while the sender's walk pose is being restored beside it.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The lightning of the largest slimes.</summary>
public abstract class SkillCrownedSlimeBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CastFrame = 12;

    public sealed override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerWand);
        yield return sender.StartSkill(CastFrame);
        yield return sys.Parallel(Strike(sender, target, sys), sender.RestoreWalkAnimation());
    }

    private IEnumerator Strike(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectLightning);
        yield return SSEffect.Lightning2(target.ActualPosition);
        yield return DamageFixed(target, DrawDamage(sys), sender, sys);
    }
}
