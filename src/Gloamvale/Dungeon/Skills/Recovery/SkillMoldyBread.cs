/*
 * Plays the damage motion, takes a point of strength and then feeds the user through the same step
 * as SkillBread.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Feeds, but hurts and weakens.</summary>
public sealed class SkillMoldyBread(Skill? skill, SkillOwner skillOwner) : SkillFood(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectPlayerPowerDamage);
        yield return sender.ActionDamage(sender.Dir, isWakeUpDeepSleep: false);
        var old = sender.Power;
        sender.DamagePower(1);
        // Compared with the old value so that the message appears only if strength really fell.
        // The feeding follows either way.
        if (sender.Power < old)
        {
            sys.Message(TermDefinition.DungeonPage.SkillMoldyBread);
        }

        SkillBread.RecoverySatiety(sender, sys, SatietyValue);
        yield return new WaitForSeconds(0.5f);
    }
}
