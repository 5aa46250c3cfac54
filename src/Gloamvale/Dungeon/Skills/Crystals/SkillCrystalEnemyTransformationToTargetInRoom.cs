/*
 * Tries to give the target the specific form that Value1 selects, passed on without conversion.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalEnemyTransformationToTargetInRoom(Skill? skill, SkillOwner skillOwner)
    : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) =>
        Proc.TryTransformEnemySpecifically(target, Value1, sys);
}
