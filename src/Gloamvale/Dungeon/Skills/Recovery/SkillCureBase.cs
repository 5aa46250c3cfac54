/*
 * Run fixes the order of a cure: picture and sound start, Cure comes at a set frame, and the rest
 * of the animation follows. Subclasses start Run from Use or Hit and may replace Cure.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Restores hit points.</summary>
public abstract class SkillCureBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int CureFrame = 52;

    protected IEnumerator Run(CharacterBase target, MainSystem sys)
    {
        // Kept until Run ends, because the last wait still needs it after Cure.
        using var heal = SSEffect.GetHeal(target);
        heal.Play();
        sys.Play(SoundEffects.EffectCure);
        yield return heal.WaitAnimation(CureFrame);
        yield return Cure(target, sys);
        yield return heal.WaitAnimation();
    }

    protected virtual IEnumerator Cure(CharacterBase target, MainSystem sys)
    {
        sys.Msg.Cure(target, Value1);
        // Shows Value1 in full and is waited for before the hit points change.
        yield return EffectAnim.PopupCureValue(target, Value1);
        target.HealHp(Value1);
    }
}
