/*
 * Hands its values and owner to a new SkillStealth and returns that skill's routine as its own.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalStealth(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        new SkillStealth(new Skill(SkillType.Stealth, Values), Owner).Use(sender, sys);
}
