/*
 * Blinds each target the base collects, lending its own values and owner to the single-target
 * skill.
 */
using System.Collections;

namespace InGame;

public sealed class SkillBlindnessInRoom(Skill? skill, SkillOwner skillOwner) : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) => UseOther(SkillType.Blind, Values, target, sys);
}
