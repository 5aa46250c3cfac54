/*
 * Runs the Shadowbind skill, with this skill's own values, on the target given to Apply.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalShadowbindInRoom(Skill? skill, SkillOwner skillOwner) : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) => UseOther(SkillType.Shadowbind, Values, target, sys);
}
