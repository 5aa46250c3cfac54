using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillHalveHp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (target.Guard(AbilityType.NoEffectHalveHp, sys.Random))
        {
            yield return EffectPopupResist(target, sys);
            yield break;
        }

        sys.Play(SoundEffects.EffectStatusLower);
        yield return SSEffect.Lower(target);
        target.HalveHp();
        sys.Msg.HalveHp(target);
        sys.Play(SoundEffects.EffectBadness);
        yield return new WaitForSeconds(0.5f);
    }
}
