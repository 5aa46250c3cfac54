/*
 * Wraps the master record of a floor and turns its ranges and chances into concrete numbers. Sizes
 * and rates are passed through, while the Random methods draw anew at each call, so a caller that
 * needs a count twice must keep it. Ordinary floors and enemy houses have separate ranges for
 * enemies, items and traps. The floor's own enemies are tested one by one against their chance,
 * its own items come without a draw, and a missing list of either gives an empty array.
 */
using MapGenerator;
using PvCommon.Randoms;

namespace InGame.FloorBuilder;

/// <summary>How a floor is made, with its draws.</summary>
public sealed class FloorSetting(FloorSettingMaster settingMaster)
{
    /// <summary>
    /// Goes by the id alone, so true does not by itself promise that FixedFloorMaster is set.
    /// </summary>
    public bool IsFixedFloor => settingMaster.FixedFloorId is not null;

    public FixedFloorMaster? FixedFloorMaster => settingMaster.FixedFloorMaster;

    public int MapChipId => (int)settingMaster.MapChipId;

    public int FloorColSize => settingMaster.FloorColSize;

    public int FloorRowSize => settingMaster.FloorRowSize;

    public int DiggingRate => settingMaster.DiggingRate;

    public int WaterRate => settingMaster.WaterRate;

    /// <summary>In percent.</summary>
    public int EnemyHouseProbability => settingMaster.MHProbability;

    /// <summary>
    /// Keeps at least one room: a drawn 0 becomes 1.
    /// </summary>
    public int RandomFloorRoomCount(SubtractiveRandom random) =>
        Math.Max(1, Utils.RandomRange(settingMaster.FloorRoomMinCount, settingMaster.FloorRoomMaxCount, random));

    public int RandomEnemyCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.PlaceEnemyMinCount, settingMaster.PlaceEnemyMaxCount, random);

    public int RandomItemCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.PlaceItemMinCount, settingMaster.PlaceItemMaxCount, random);

    public int RandomTrapCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.PlaceTrapMinCount, settingMaster.PlaceTrapMaxCount, random);

    public int RandomEnemyHouseEnemyCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.MHPlaceEnemyMinCount, settingMaster.MHPlaceEnemyMaxCount, random);

    public int RandomEnemyHouseItemCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.MHPlaceItemMinCount, settingMaster.MHPlaceItemMaxCount, random);

    public int RandomEnemyHouseTrapCount(RandomBase random) =>
        Utils.RandomRange(settingMaster.MHPlaceTrapMinCount, settingMaster.MHPlaceTrapMaxCount, random);

    /// <summary>Draws which of the floor's own enemies have come.</summary>
    public int[] DrawPrearrangedEnemyIds(RandomBase random) =>
    [
        .. from enemy in settingMaster.FloorPrearrangedEnemies ?? []
           where Utils.IsFire(enemy.Probability, random)
           select enemy.EnemyMasterId,
    ];

    /// <summary>The items that lie on the floor in any case.</summary>
    public int[] PrearrangedItemMasterIds(bool isExcludeDungeonEscapeItem) =>
    [
        .. from master in settingMaster.ItemMasters ?? []
           where master is not null && !(isExcludeDungeonEscapeItem && master.HasDungeonEscapeSkill)
           select master.Id,
    ];
}
