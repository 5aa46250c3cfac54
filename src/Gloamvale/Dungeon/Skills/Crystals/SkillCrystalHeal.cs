/*
 * Heals the sender by running the CureHp skill with this crystal's own values.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalHeal(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => UseOther(SkillType.CureHp, Values, sender, sys);
}
