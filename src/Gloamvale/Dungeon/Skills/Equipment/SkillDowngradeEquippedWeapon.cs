/*
 * Picks the equipped weapon as the item that the base class's routine downgrades.
 */
namespace InGame;

public sealed class SkillDowngradeEquippedWeapon(Skill? skill, SkillOwner skillOwner)
    : SkillDowngradeEquippedItemBase(skill, skillOwner)
{
    protected override DowngradingEquipmentResult Downgrade(Player player, MainSystem sys) => DowngradeEquippedWeapon(player, sys);
}
