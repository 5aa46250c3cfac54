/*
 * Runs the DeepSleep skill, with this skill's own values, on the target given to Apply.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalDeepSleepInRoom(Skill? skill, SkillOwner skillOwner) : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) => UseOther(SkillType.DeepSleep, Values, target, sys);
}
