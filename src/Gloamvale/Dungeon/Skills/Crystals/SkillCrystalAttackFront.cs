using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Never misses.</summary>
public sealed class SkillCrystalAttackFront(Skill? skill, SkillOwner skillOwner) : SkillCrystalBlowBase(skill, skillOwner)
{
    protected override IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, isAlwaysHit: true, isAlwaysCritical: false, Value1 / 100f, sys);
}
