/*
 * Runs the CureHp skill on the sender to its end, and only then the Elixir effect from Proc.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalHealHpAndElixir(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return UseOther(SkillType.CureHp, Values, sender, sys);
        yield return Proc.Elixir(sender, sys);
    }
}
