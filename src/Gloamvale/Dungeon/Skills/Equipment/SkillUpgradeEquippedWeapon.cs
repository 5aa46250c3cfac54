/*
 * Names the equipped weapon, or null without one, as the item to upgrade.
 */
namespace InGame;

public sealed class SkillUpgradeEquippedWeapon(Skill? skill, SkillOwner skillOwner)
    : SkillUpgradeEquippedItemBase(skill, skillOwner)
{
    protected override DungeonItem? GetEquipment(Player player) => player.EquippedWeapon;
}
