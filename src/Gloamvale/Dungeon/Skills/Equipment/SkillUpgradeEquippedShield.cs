/*
 * Picks the equipped shield as the item that the base class strengthens.
 */
namespace InGame;

public sealed class SkillUpgradeEquippedShield(Skill? skill, SkillOwner skillOwner)
    : SkillUpgradeEquippedItemBase(skill, skillOwner)
{
    protected override DungeonItem? GetEquipment(Player player) => player.EquippedShield;
}
