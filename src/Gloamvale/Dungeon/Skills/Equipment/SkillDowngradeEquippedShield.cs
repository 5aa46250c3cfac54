/*
 * Picks the equipped shield as the item that the base class's routine downgrades.
 */
namespace InGame;

public sealed class SkillDowngradeEquippedShield(Skill? skill, SkillOwner skillOwner)
    : SkillDowngradeEquippedItemBase(skill, skillOwner)
{
    protected override DowngradingEquipmentResult Downgrade(Player player, MainSystem sys) => DowngradeEquippedShield(player, sys);
}
