/*
 * Cures HP with Value1 first; satiety follows by Value2 in a plain call that isn't waited for.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalHealHpAndSatiety(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return UseOther(SkillType.CureHp, [Value1], sender, sys);
        SkillBread.RecoverySatiety(sender, sys, Value2);
    }
}
