using System.Collections;

namespace InGame;

/// <summary>A mine. Monsters don't survive it.</summary>
public sealed class SkillBlast(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    public BlastDamage PlayerInvolvedBlastDamage => new(Utils.ConvertBlastDamageType(Value1));

    public BlastDamage EnemyInvolvedBlastDamage => new(BlastDamageType.Death);

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        BlastInternal(null, sender.Loc, new BlastDamage(BlastDamageType.Hp1), PlayerInvolvedBlastDamage, EnemyInvolvedBlastDamage, sys);
}
