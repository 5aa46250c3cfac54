namespace InGame;

public static class DefaultMasterCreator
{
    /// <summary>The setting of a floor that has none: one small empty room.</summary>
    public static FloorSettingMaster CreateFloorSettingMaster() => new()
    {
        Bgm = DungeonBgmType.Normal,
        MapChipId = DungeonMapChipType.Normal,
        FloorRowSize = 6,
        FloorColSize = 6,
        FloorRoomMinCount = 1,
        FloorRoomMaxCount = 1,
        IsSpotlight = true,
    };
}
