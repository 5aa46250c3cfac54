using System.Collections;

namespace InGame;

/// <summary>The explosion of a bomb that the player carries. Monsters don't survive it.</summary>
public sealed class SkillSelfDestruction(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    public BlastDamage SenderBlastDamage => new(Utils.ConvertBlastDamageType(Value1));

    public BlastDamage EnemyInvolvedBlastDamage => new(BlastDamageType.Death);

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        BlastInternal(sender, sender.Loc, SenderBlastDamage, new BlastDamage(BlastDamageType.Hp1), EnemyInvolvedBlastDamage, sys);
}
