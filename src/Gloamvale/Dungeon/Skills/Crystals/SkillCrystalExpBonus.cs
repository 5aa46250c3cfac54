/*
 * Puts the ExpBonus status on the sender, or only reports that it is there already; both ways end
 * in the same wait for the message.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>More experience for as long as the player stays on the floor.</summary>
public sealed class SkillCrystalExpBonus(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const float MessageTime = 1.3f;

    public int ExpBonus => Value1;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        // A second use doesn't stack: the running status keeps its bonus, even if this crystal's
        // is higher.
        if (sender.IsStatus(StatusType.ExpBonus))
        {
            sys.MessageFormat(TermDefinition.SkillCrystal.ExpBonus_AlreadyExpBonusStatusFormat, sender.Name);
        }
        else
        {
            sys.Play(SoundEffects.EffectStatusRise);
            yield return SSEffect.Rise(sender);
            sys.Play(SoundEffects.EffectGoodness2);
            // The first parameter is the duration, set to the maximum, and the second is the
            // bonus.
            sender.ApplyStatus(StatusType.ExpBonus, new StatusParams([Status.MaximumEffectiveTurns, ExpBonus]));
            sys.MessageFormat(TermDefinition.SkillCrystal.ExpBonus_ApplyFormat, sender.Name, ExpBonus);
        }

        yield return new WaitForSeconds(MessageTime);
    }
}
