/*
 * Runs the Elixir skill with no values, then restores the sender's whole MaxSatiety, enough to
 * fill it from zero.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalSatisfiedAndElixir(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return UseOther(SkillType.Elixir, [], sender, sys);
        SkillBread.RecoverySatiety(sender, sys, sender.MaxSatiety);
    }
}
