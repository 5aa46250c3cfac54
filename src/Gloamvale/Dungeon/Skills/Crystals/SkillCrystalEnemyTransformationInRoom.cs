/*
 * Turns Value1 into a transformation type through SkillEnemyTransformation, then tries that
 * transformation on the target given to Apply.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalEnemyTransformationInRoom(Skill? skill, SkillOwner skillOwner)
    : SkillApplyInRoom(skill, skillOwner)
{
    protected override IEnumerator Apply(CharacterBase target, MainSystem sys) =>
        Proc.TryTransformEnemy(target, SkillEnemyTransformation.GetTransformationType(Value1), sys);
}
