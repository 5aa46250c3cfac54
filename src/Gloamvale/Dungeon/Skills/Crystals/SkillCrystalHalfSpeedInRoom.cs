/*
 * Runs the HalfSpeed skill, with this skill's own values, on the target given to Apply.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalHalfSpeedInRoom(Skill? skill, SkillOwner skillOwner) : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) => UseOther(SkillType.HalfSpeed, Values, target, sys);
}
