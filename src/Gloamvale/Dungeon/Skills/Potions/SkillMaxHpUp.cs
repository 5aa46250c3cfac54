/*
 * Raises a character's maximum hit points by a random draw and reports the rise that took place.
 * Hit passes its target to Use, so the one struck gains, not the sender.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillMaxHpUp(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectGoodness);
        var old = sender.MaxHp;
        sender.IncreaseMaxHp(DrawGain(sys));
        // Measured, not taken from the draw: if the maximum rises by less, the message says so,
        // and no rise counts as not working.
        var gain = sender.MaxHp - old;
        yield return gain == 0
            ? LogNotWorking(sys)
            : sys.MessageFormatWithWait(
                TermDefinition.DungeonPage.SkillMaxHpUpFormat, sender.Name, MessageManager.MessageHeal(gain));
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
