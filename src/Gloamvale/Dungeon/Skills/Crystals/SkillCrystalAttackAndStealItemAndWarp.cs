/*
 * Fills in two steps of the stealing base class: the touch is an ordinary direct attack, and
 * OnStolen plays the sound.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillCrystalAttackAndStealItemAndWarp(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalStealBase(skill, skillOwner)
{
    protected override IEnumerator Touch(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, sys);

    protected override void OnStolen(MainSystem sys) => sys.Play(SoundEffects.EnemySteal);
}
