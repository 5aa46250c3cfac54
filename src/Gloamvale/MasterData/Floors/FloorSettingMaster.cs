using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>How a floor looks and what is placed on it.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class FloorSettingMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public DungeonBgmType Bgm { get; set; }

    [Field(2)] public DungeonMapChipType MapChipId { get; set; }

    /// <summary>The layout drawn by hand, which takes the place of a generated one.</summary>
    [Field(3), RefersTo(typeof(FixedFloorMaster))] public int? FixedFloorId { get; set; }

    [Field(4)] public int FloorRowSize { get; set; }

    [Field(5)] public int FloorColSize { get; set; }

    [Field(6)] public int FloorRoomMinCount { get; set; }

    [Field(7)] public int FloorRoomMaxCount { get; set; }

    /// <summary>How many passages are added to the layout.</summary>
    [Field(8)] public int DiggingRate { get; set; }

    /// <summary>In percent of the floor's cells.</summary>
    [Field(9)] public int WaterRate { get; set; }

    [Field(10)] public bool IsSpotlight { get; set; }

    [Field(11)] public int PlaceItemMinCount { get; set; }

    [Field(12)] public int PlaceItemMaxCount { get; set; }

    [Field(13)] public int PlaceEnemyMinCount { get; set; }

    [Field(14)] public int PlaceEnemyMaxCount { get; set; }

    [Field(15)] public int PlaceTrapMinCount { get; set; }

    [Field(16)] public int PlaceTrapMaxCount { get; set; }

    /// <summary>The chance of an enemy house, in percent.</summary>
    [Field(17)] public int MHProbability { get; set; }

    [Field(18)] public int MHPlaceItemMinCount { get; set; }

    [Field(19)] public int MHPlaceItemMaxCount { get; set; }

    [Field(20)] public int MHPlaceEnemyMinCount { get; set; }

    [Field(21)] public int MHPlaceEnemyMaxCount { get; set; }

    [Field(22)] public int MHPlaceTrapMinCount { get; set; }

    [Field(23)] public int MHPlaceTrapMaxCount { get; set; }

    [Field(24), RefersTo(typeof(HelpMaster))] public int? EnteredHelpId { get; set; }

    /// <summary>Placed in any case.</summary>
    [Field(25), RefersTo(typeof(ItemMaster))] public int[]? ItemMasterIds { get; set; }

    [Field(26)] public FloorPrearrangedEnemy[]? FloorPrearrangedEnemies { get; set; }

    /// <summary>The dungeon settings decide when there is no number; 0 means never.</summary>
    [Field(27)] public int? EnemyPopupTurns { get; set; }

    [Field(28)] public string? Memo { get; set; }
}
