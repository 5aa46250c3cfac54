namespace InGame;

/// <summary>The names of the assets that the dungeon shows.</summary>
public static class BundlePath
{
    public static string GetDebugLine() => "Prefabs/Debug/DebugLine";

    /// <summary>Stands in for a template that isn't there.</summary>
    public static string GetDummySprite() => "Prefabs/Dummy/white";

    /// <summary>The cover that fades in over the scene.</summary>
    public static string GetWhite() => "Prefabs/Dummy/white";

    public static string GetBlack40x40() => "Prefabs/Spotlight/black40x40";

    public static string GetRoomMask() => "Prefabs/Spotlight/RoomMask";

    public static string GetSpotlight() => "Prefabs/Spotlight/Spotlight";

    public static string GetMapChipPrefab() => "Prefabs/MapChip/mapchip";

    public static string GetMapChipTorchPrefab() => "Prefabs/MapChip/mapchipTorch";

    public static string GetMapChipRemainsBgPrefab() => "Prefabs/MapChip/mapchipset_06_bg";

    public static string GetTorchAnimationClip(int id) => $"{GetMapChipSet(id)}_torch";

    public static string GetMapChipSet(int id) => $"Images/Floor/mapchipset_{id:D2}";

    public static string GetHeaderCharacterImagePath(int imageId) => $"Images/Character/Header/{imageId:D2}";

    public static string GetMenuIconCharacterImagePath(int imageId) => $"Images/Character/MenuIcon/{imageId:D2}";

    public static string GetDungeonTypeImagePath(DungeonType type) => $"Images/Dungeon/{type}";

    public static string GetExpeditionImagePath(int imageId, bool isDay) => $"Images/Expedition/{imageId:D5}{GetTime(isDay)}";

    /// <summary>A place that is painted in the evening and by day.</summary>
    public static string GetBackgroundImagePath(string name, bool isDay) => $"Images/Background/{name}{GetTime(isDay)}";

    public static string GetGalleryThumbnailImagePath() => "Images/Gallery/GalleryThumbnailAtlas";

    public static string GetThumbnailImagePath(int imageId) => $"Images/Thumbnail/{imageId:D5}";

    public static string GetPopupDigit(int digit, PopupFontColor fontColor)
    {
        var letter = fontColor switch
        {
            PopupFontColor.Green => 'g',
            PopupFontColor.Red => 'r',
            PopupFontColor.White => 'w',
            PopupFontColor.Yellow => 'y',
            _ => 'b',
        };
        return $"Prefabs/Digits/damage_fig_{letter}{digit}";
    }

    public static string GetPopupWound() => "Prefabs/Floor/damage_fig_wound";

    public static string GetPopupMiss() => "Prefabs/Floor/damage_fig_miss";

    public static string GetPopupResist() => "Prefabs/Floor/damage_fig_resist";

    public static string GetPopupCritical() => "Prefabs/Floor/damage_fig_critical";

    public static string GetArrow(int no) => $"Prefabs/Arrow/item_arrow_{no:D2}";

    public static string GetEffect(string name) => $"Kinemora/effect_specials/Prefab/effect_{name}";

    public static string GetDramaView() => "Prefabs/UI/DramaView";

    public static string GetPlayerCharacter(int characterIndex) => GetCharacter($"player_{Pad(characterIndex)}");

    public static string GetMapobjCursorTurn() => GetMapObject("cursor_turn");

    public static string GetMapobjCharShadow() => GetMapObject("char_shadow");

    public static string GetEnemyCharacter(int imageId) => GetCharacter($"enemy_{Pad(imageId)}");

    public static string GetNpcCharacter(int imageId) => GetCharacter($"npc_{imageId:D2}");

    /// <param name="name">The image name of the trap's record.</param>
    public static string GetTrap(string name) => GetMapObject($"trap_{name}");

    public static string GetStairsInBottomFloor() => GetMapObject("exit");

    public static string GetCrystalAppear() => GetMapObject("exit_appear");

    public static string GetTreasureBox(int imageId) => GetMapObject($"treasurebox_{imageId:D2}");

    public static string GetTreasureBoxKirakira() => GetMapObject("treasurebox_kirakira");

    public static string GetItemLayer() => "Prefabs/Layer/ItemLayer";

    public static string GetMapLayer() => "Prefabs/Layer/MapLayer";

    public static string GetMinimapLayer() => "Prefabs/Layer/MinimapLayer";

    public static string GetSpotlightLayer() => "Prefabs/Layer/SpotlightLayer";

    public static string GetTutorialNavigationPrefabPath() => "Prefabs/UI/TutorialNavigation";

    private static string GetTime(bool isDay) => isDay ? "_day" : "";

    private static string Pad(int id) => id.ToString(id > 99 ? "D5" : "D2");

    private static string GetCharacter(string name) => $"Kinemora/{name}/Prefab/{name}_{name}";

    private static string GetMapObject(string name) => $"Kinemora/mapobj/Prefab/mapobj_{name}";
}
