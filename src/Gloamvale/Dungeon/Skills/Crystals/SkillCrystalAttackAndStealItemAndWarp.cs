using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

public sealed class SkillCrystalAttackAndStealItemAndWarp(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalStealBase(skill, skillOwner)
{
    protected override IEnumerator Touch(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, sys);
}
