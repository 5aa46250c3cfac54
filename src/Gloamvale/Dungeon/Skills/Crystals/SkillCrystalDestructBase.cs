/*
 * Gives derived crystals one blast centred on the sender, with separate damage for the player and
 * for enemies.
 */
using System.Collections;

namespace InGame;

/// <summary>The player explodes, and is left with one hit point.</summary>
public abstract class SkillCrystalDestructBase(Skill? skill, SkillOwner skillOwner) : SkillBlastBase(skill, skillOwner)
{
    public BlastDamage PlayerBlastDamage => new(BlastDamageType.Hp1);

    public BlastDamage EnemyInvolvedBlastDamage => new(Value1, Value2);

    /// <summary>
    /// PlayerBlastDamage fills two of the damage slots; Value1 and Value2 make up the third.
    /// </summary>
    protected IEnumerator DestructInternal(CharacterBase sender, MainSystem sys) =>
        BlastInternal(sender, sender.Loc, PlayerBlastDamage, PlayerBlastDamage, EnemyInvolvedBlastDamage, sys);
}
