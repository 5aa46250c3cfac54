/*
 * Heals by Value1 through the base's Run and Cure, so it never raises the maximum.
 */
using System.Collections;

namespace InGame;

public sealed class SkillSimpleCureHp(Skill? skill, SkillOwner skillOwner) : SkillCureBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);
}
