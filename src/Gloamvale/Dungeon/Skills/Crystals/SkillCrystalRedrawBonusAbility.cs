/*
 * Redraws the chosen item's bonus ability with Value1, reports the result and lets the sender show
 * its joy.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalRedrawBonusAbility(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillExecuteType SkillExecuteType => SkillExecuteType.TargetSelection;

    public override IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys)
    {
        var isRankUp = targetItem.RedrawBonusAbility(sys.Masters, Value1, sys.Random);
        // Formatted after the redraw, so the name and ability text are the new ones. The great
        // success text is added only for a rank-up.
        sys.MessageFormat(
            TermDefinition.SkillCrystal.RedrawBonusAbilityFormat,
            isRankUp ? TermDefinition.SkillCrystal.RedrawBonusAbility_GreatSuccess : "",
            targetItem.DisplayNameWithColor,
            targetItem.BonusAbility?.Ability.GetAbilityText(isDetail: true).ToRichText(ColorConstants.BonusAbilityColor));
        yield return sender.PlayOneShotJoy0();
        yield return new WaitForSeconds(1);
        sender.PlayWalk();
    }
}
