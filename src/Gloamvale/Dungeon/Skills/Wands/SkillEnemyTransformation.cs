using System.Collections;

namespace InGame;

public sealed class SkillEnemyTransformation(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    /// <summary>Reads the number of a skill.</summary>
    public static EnemyTransformationType GetTransformationType(int value) =>
        value == 0 ? EnemyTransformationType.FloorPopupOnly : EnemyTransformationType.Dungeon;

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) =>
        Proc.TryTransformEnemy(target, GetTransformationType(Value1), sys);
}
