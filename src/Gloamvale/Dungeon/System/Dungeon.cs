using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace InGame;

/// <summary>The state of one run: its random source, its floor, its counters.</summary>
public sealed partial class Dungeon
{
    public RandomBase Random => throw new NotImplementedException();

    public int FloorGenerationRandomSeed => throw new NotImplementedException();

    public int FloorNumber => throw new NotImplementedException();

    public int FloorId => throw new NotImplementedException();

    public int FloorCount => throw new NotImplementedException();

    public int FloorTurnCount => throw new NotImplementedException();

    public bool IsTutorial => throw new NotImplementedException();

    public bool IsPuzzle => throw new NotImplementedException();

    public bool IsBossRush => throw new NotImplementedException();

    public bool IsTimeAttack => throw new NotImplementedException();

    public bool IsBottomFloor => throw new NotImplementedException();

    public ItemIdentificationType ItemIdentificationFlags => throw new NotImplementedException();

    public bool IsExcludeDungeonEscapeItemInFloorPlacement => throw new NotImplementedException();

    public FloorType GetFloorType() => throw new NotImplementedException();

    /// <summary>Per ten thousand.</summary>
    public int CurseProbability(ItemCategoryType category) => throw new NotImplementedException();

    /// <summary>Always draws from the run's own source, whatever generator is given.</summary>
    public DungeonItem CreateItem(ItemMaster itemMaster, RandomBase random, ItemIdentificationType flags) =>
        throw new NotImplementedException();

    public TimeSpan? GetLapRecordSeconds(int floorNumber) => throw new NotImplementedException();
}
