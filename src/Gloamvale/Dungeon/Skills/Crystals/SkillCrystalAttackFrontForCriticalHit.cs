/*
 * Strikes ahead through SkillCrystalAttackFront with a sure critical hit at damage factor 1.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalAttackFrontForCriticalHit(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        SkillCrystalAttackFront.PlayerAlwaysHitAttack((Player)sender, isAlwaysCritical: true, sys);
}
