/*
 * Runs the DamageInRoom skill with Value1, Value2 and a fixed third value of 1.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalSpark(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        UseOther(SkillType.DamageInRoom, [Value1, Value2, 1], sender, sys);
}
