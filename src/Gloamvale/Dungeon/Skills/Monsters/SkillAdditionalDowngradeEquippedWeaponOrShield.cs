/*
 * Gives the base class the downgrade of the equipped weapon or shield, and marks the skill as an
 * additional one.
 */
namespace InGame;

public sealed class SkillAdditionalDowngradeEquippedWeaponOrShield(Skill? skill, SkillOwner skillOwner)
    : SkillDowngradeEquippedItemBase(skill, skillOwner)
{
    public override bool IsAdditional => true;

    protected override DowngradingEquipmentResult Downgrade(Player player, MainSystem sys) =>
        DowngradeEquippedWeaponOrShield(player, sys);
}
