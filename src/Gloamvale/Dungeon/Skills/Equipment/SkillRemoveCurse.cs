/*
 * Takes the curse off the chosen item, with a message and a sound but no wait.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillRemoveCurse(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillExecuteType SkillExecuteType => SkillExecuteType.TargetSelection;

    public override IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys)
    {
        // Read before the curse goes, so the message shows the name as it was.
        var oldName = targetItem.DisplayNameWithColor;
        targetItem.RemoveCurse();
        sys.Msg.RemoveCurse(oldName);
        sys.Play(SoundEffects.EffectRemoveCurse);
        yield break;
    }
}
