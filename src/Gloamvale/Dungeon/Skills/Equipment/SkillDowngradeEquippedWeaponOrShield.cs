/*
 * Downgrades the player's weapon or shield, chosen at random when both are worn. As a monster's
 * skill, Apply plays a sound, the spitting motion and the smoke before the shared Run; Use goes
 * there directly.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Monsters spit rust at the player.</summary>
public sealed class SkillDowngradeEquippedWeaponOrShield(Skill? skill, SkillOwner skillOwner)
    : SkillDowngradeEquippedItemBase(skill, skillOwner)
{
    private const int SpitFrame = 16;
    private const int MouthHeight = 13;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyRustSkill);
        yield return sender.StartSkill(SpitFrame);
        // MouthHeight is in dots and must be converted before it is added to a position.
        var mouth = sender.ActualPosition + new Vector3(0, Utils.Dot2Size(MouthHeight), 0);
        yield return sys.Parallel(SSEffect.SmokeRust(mouth), sender.RestoreWalkAnimation());
        yield return Run(target, sys);
    }

    protected override DowngradingEquipmentResult Downgrade(Player player, MainSystem sys) =>
        DowngradeEquippedWeaponOrShield(player, sys);
}
