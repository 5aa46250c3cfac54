/*
 * Hands its values and owner to a new SkillDirectAttackReflection and returns that skill's routine
 * as its own.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalDirectAttackReflection(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        new SkillDirectAttackReflection(new Skill(SkillType.DirectAttackReflection, Values), Owner).Use(sender, sys);
}
