namespace Pelvane.Gloamvale.Pages.Home;

public enum MemoriesDialogResult
{
    Cancel = 0,
    Ranking = 1,
    EnemyGallery = 2,
    ItemGallery = 3,
    EquipmentGallery = 4,
    History = 5,
    Achievements = 6,
    Leaderboards = 7,
    BattleRecord = 8,
}
