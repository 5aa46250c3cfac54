using Pelvane.Gloamvale;

namespace InGame;

/// <content>What enemies leave behind.</content>
public sealed partial class MainSystem
{
    /// <summary>A percentage; it draws only when the answer is open.</summary>
    public bool IsFire(int probability) =>
        throw new NotImplementedException();

    public bool IsFirePermyriad(int probability) =>
        throw new NotImplementedException();

    /// <summary>Counts a dead enemy; true when a crystal is promised for it.</summary>
    public bool StepEnemyCrystalDropCountdown() =>
        throw new NotImplementedException();

    public bool DropCrystalFromProbability(EnemyMaster enemyMaster, Loc loc, bool isCrystalDropPromised) =>
        throw new NotImplementedException();

    public bool DropItemFromProbability(EnemyMaster enemyMaster, Loc loc, int dropProbabilityBonus, bool isItemDropPromised) =>
        throw new NotImplementedException();

    public DungeonItem? ChooseDropItemOrNull(EnemyMaster enemyMaster) =>
        throw new NotImplementedException();

    public ItemMaster? RandomChooseCurrentDungeonDropItemOrNull(ItemCategoryType category, Predicate<ItemMaster> isExclude) =>
        throw new NotImplementedException();

    public bool DropItemToFloor(int itemId, int itemValue, Loc dropLoc) =>
        throw new NotImplementedException();

    /// <summary>Lays the item on the nearest free cell; without one it is lost.</summary>
    public bool DropItemToFloor(Loc dropLoc, FieldItemContentModel fieldItem) =>
        throw new NotImplementedException();

    /// <summary>False when the bag is full.</summary>
    public bool AddPlayerItem(DungeonItem item) =>
        throw new NotImplementedException();

    public void AcquiredItem(DungeonItem item) =>
        throw new NotImplementedException();
}
