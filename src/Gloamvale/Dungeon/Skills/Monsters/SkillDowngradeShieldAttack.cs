/*
 * Hands the target to the DowngradeEquippedShield skill, with Value1 as the one value passed on.
 */
using System.Collections;

namespace InGame;

public sealed class SkillDowngradeShieldAttack(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) =>
        UseOther(SkillType.DowngradeEquippedShield, [Value1], target, sys);
}
