using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

public sealed class SkillCrystalAttackFrontForCriticalHit(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalBlowBase(skill, skillOwner)
{
    protected override IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, isAlwaysHit: true, isAlwaysCritical: true, 1, sys);
}
