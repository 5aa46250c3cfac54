/*
 * Uses the Confusion skill, with all of this skill's values, on a target from the base class.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalConfusionInRoom(Skill? skill, SkillOwner skillOwner) : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) => UseOther(SkillType.Confusion, Values, target, sys);
}
