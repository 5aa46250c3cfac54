namespace Pelvane.Gloamvale;

/// <summary>The kinds of settings; each is also the id of its only row.</summary>
public enum GameSettingMasterType
{
    Dungeon,
    Drama,
    Storehouse,
    Cheat,
    Expedition,
    Home,
    Gifts,
    OptionMenu,
    GallerySetting,
    Shop,
    DungeonAd,
    DungeonShop,
}
