/*
 * Adds a drawn number of uses to the chosen item, cut so that its value stops at the upper limit
 * from the dungeon settings.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Loads a wand, but never beyond the limit.</summary>
public sealed class SkillCrystalIncreaseUsageCountForWand(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillExecuteType SkillExecuteType => SkillExecuteType.TargetSelection;

    public override IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys)
    {
        // With a limit of 10, a value of 8 and a draw of 5, the gain is min(2, 5) = 2. The message
        // shows this gain, not the draw.
        var gain = Math.Min(sys.DungeonSettingMaster.IncreaseUpperLimit - targetItem.Value, DrawGain(sys));
        sys.Play(SoundEffects.EffectGoodness2);
        targetItem.IncreaseValue(gain);
        sys.MessageFormat(
            TermDefinition.SkillCrystal.IncreaseUsageCountForWandFormat,
            targetItem.DisplayNameWithColor,
            MessageManager.MessagePositive(gain));
        yield return new WaitForSeconds(1);
    }
}
