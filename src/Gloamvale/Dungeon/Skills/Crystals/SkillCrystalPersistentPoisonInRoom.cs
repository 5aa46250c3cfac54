/*
 * Runs the PersistentPoison skill, with this skill's own values, on the target given to Apply.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalPersistentPoisonInRoom(Skill? skill, SkillOwner skillOwner)
    : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) =>
        UseOther(SkillType.PersistentPoison, Values, target, sys);
}
