/*
 * Passes the sender to DamageFixed as both victim and source, with an amount from DrawDamage.
 */
using System.Collections;

namespace InGame;

/// <summary>Hurts whoever uses it.</summary>
public sealed class SkillSimpleDamage(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return DamageFixed(sender, DrawDamage(sys), sender, sys);
    }
}
