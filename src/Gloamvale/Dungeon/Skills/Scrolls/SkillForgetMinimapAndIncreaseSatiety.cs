/*
 * Wipes the minimap, then feeds the user by Value1 through the step shared with SkillBread. The
 * amount is fixed by the skill, not by how much of the map was known.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The player eats what it knew of the floor.</summary>
public sealed class SkillForgetMinimapAndIncreaseSatiety(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        sys.Play(SoundEffects.EffectBadness);
        sys.ForgetMinimap();
        sys.Message(TermDefinition.DungeonPage.SkillForgetMinimap);
        SkillBread.RecoverySatiety(sender, sys, Value1);
        yield return new WaitForSeconds(0.5f);
    }
}
