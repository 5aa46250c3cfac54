namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What the menu of a run leads to.</summary>
public enum DungeonMenuType
{
    ShowFoot = 0,
    ShowStatus = 1,
    ShowMessageHistory = 2,
    ShowDungeonInterruption = 3,
    ShowDungeonGiveUp = 4,
    ShowSettings = 5,
    ShowEnemyGallery = 6,
    ShowItemGallery = 7,
    ShowEquipmentGallery = 8,
}
