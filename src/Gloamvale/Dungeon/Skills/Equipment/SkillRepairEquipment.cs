/*
 * Repairs the chosen item if its value is below zero.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Takes rust off an item.</summary>
public sealed class SkillRepairEquipment(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillExecuteType SkillExecuteType => SkillExecuteType.TargetSelection;

    public override IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys)
    {
        // A value of -2 is repaired; 0 or more ends without sound or message.
        if (targetItem.Value < 0)
        {
            var oldName = targetItem.DisplayNameWithColor;
            targetItem.Repair();
            sys.Play(SoundEffects.EffectGoodness);
            sys.MessageFormat(TermDefinition.DungeonPage.SkillRepairEquipmentFormat, oldName);
        }

        // Makes the method an iterator, so it needs no other return value.
        yield break;
    }
}
