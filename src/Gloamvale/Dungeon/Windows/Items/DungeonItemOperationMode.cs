namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>For what the player chooses an item.</summary>
public enum DungeonItemOperationMode
{
    Normal = 0,
    RedrawBonusAbility = 1,
    IncreaseUsageCountForWand = 2,
    IdentifyItem = 3,
    RemoveCurse = 4,
    RepairEquipment = 5,
}
