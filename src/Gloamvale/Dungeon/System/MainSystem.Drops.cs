namespace InGame;

/// <content>What enemies leave behind, and what becomes the player's.</content>
public sealed partial class MainSystem
{
    private const int DropReach = 2;

    /// <summary>A percentage; it draws only when the answer is open.</summary>
    public bool IsFire(int probability) => Utils.IsFire(probability, Random);

    public bool IsFirePermyriad(int probability) => Utils.IsFirePermyriad(probability, Random);

    /// <summary>Counts a dead enemy; true when a crystal is promised for it.</summary>
    public bool StepEnemyCrystalDropCountdown() => _enemyCrystalDropCountdownManager.Step();

    public bool DropCrystalFromProbability(EnemyMaster enemyMaster, Loc loc, bool isCrystalDropPromised)
    {
        if (enemyMaster.DropCrystal is not { ItemMaster: { } itemMaster } crystal
            || !(isCrystalDropPromised || IsFire(crystal.Probability))
            || !DropDiscovered(DungeonItemFactory.CreateWithValue(itemMaster, enemyMaster.ImageId, null, DungeonItemIdentificationFlags), loc))
        {
            return false;
        }

        if (!IsBossRushDungeon)
        {
            _dungeonAchievementRecorder.IncreaseCrystalCroppedCount(enemyMaster.Id);
        }

        return true;
    }

    public bool DropItemFromProbability(EnemyMaster enemyMaster, Loc loc, int dropProbabilityBonus, bool isItemDropPromised)
    {
        if (!(isItemDropPromised || IsFire(dropProbabilityBonus + enemyMaster.ItemDropProbability))
            || ChooseDropItemOrNull(enemyMaster) is not { } item)
        {
            return false;
        }

        IdentifyIfKnown(item);
        return DropDiscovered(item, loc);
    }

    public DungeonItem? ChooseDropItemOrNull(EnemyMaster enemyMaster)
    {
        (int Weight, ItemMaster? ItemMaster)[] rows = enemyMaster.DropItemTableType switch
        {
            EnemyDropItemTableType.EnemyDropItemMaster =>
                [.. MasterGetter.CollectEnemyDropItemMasters(enemyMaster.Id).Select(row => (row.Probability, row.ItemMaster))],
            EnemyDropItemTableType.FloorItemMaster =>
                [.. CollectFloorDropItemMasters(enemyMaster).Select(row => (row.Probability, row.ItemMaster))],
            _ => [],
        };
        if (rows.Length == 0)
        {
            return null;
        }

        var chosen = rows[GameUtils.ChooseWithProbability([.. rows.Select(row => row.Weight)], Random)];
        return chosen.ItemMaster is { } itemMaster ? _dungeon.CreateItem(itemMaster, Random, DungeonItemIdentificationFlags) : null;
    }

    public ItemMaster? RandomChooseCurrentDungeonDropItemOrNull(ItemCategoryType category, Predicate<ItemMaster> isExclude)
    {
        ItemMaster[] candidates =
        [
            .. MasterGetter.CollectItemMasters(GetFloorIds())
                .Where(master => master.Type == category && !isExclude(master))
                .OrderBy(master => master.Id),
        ];
        return candidates.Length == 0 ? null : candidates.Choose(Random);
    }

    public bool DropItemToFloor(int itemId, int itemValue, Loc dropLoc) =>
        MasterGetter.FindItemMaster(itemId) is { } itemMaster
        && DropDiscovered(DungeonItemFactory.CreateWithValue(itemMaster, itemValue, null, DungeonItemIdentificationFlags), dropLoc);

    /// <summary>Lays the item on the nearest free cell; without one it is lost.</summary>
    public bool DropItemToFloor(Loc dropLoc, FieldItemContentModel fieldItem)
    {
        var cells = from row in Enumerable.Range(dropLoc.Row - DropReach, 2 * DropReach + 1)
            from col in Enumerable.Range(dropLoc.Col - DropReach, 2 * DropReach + 1)
            let loc = new Loc(row, col)
            orderby loc.SquareDistance(dropLoc)
            select loc;
        foreach (var loc in cells)
        {
            if (CanPlaceItem(loc))
            {
                fieldItem.Loc = loc;
                if (!_fieldItems.Contains(fieldItem))
                {
                    AddFieldItem(fieldItem);
                }

                return true;
            }
        }

        MessageFormat(TermDefinition.DungeonPage.LostDropItemFormat, MessageManager.MessageItemName(fieldItem.Item));
        RemoveFieldItem(fieldItem);
        return false;
    }

    /// <summary>False when the bag is full.</summary>
    public bool AddPlayerItem(DungeonItem item)
    {
        if (!Player.AddItem(item))
        {
            return false;
        }

        AcquiredItem(item);
        return true;
    }

    public void AcquiredItem(DungeonItem item)
    {
        if (!IsPuzzleDungeon)
        {
            _dungeonAchievementRecorder.AcquiredItem(item.MasterId);
        }
    }

    public bool DropDiscovered(DungeonItem item, Loc loc) =>
        DropItemToFloor(loc, FieldItemFactory.CreateWithDiscovered(item, loc, IsPlayerBlindness, isChecked: false));

    public void IdentifyIfKnown(DungeonItem item)
    {
        if (item.IsUnidentified && Player.ItemIdentificationManager.IsIdentified(item.MasterId))
        {
            item.IdentifyIndirectly();
        }
    }

    /// <summary>What lies on a floor of some dungeon, as a table of drops.</summary>
    private IEnumerable<FloorItemMaster> CollectFloorDropItemMasters(EnemyMaster enemyMaster)
    {
        var table = enemyMaster.DropItemTableDungeonMasterId is null
            ? DungeonSettingMaster.EnemyDropItemDungeonMaster
            : enemyMaster.DropItemTableDungeonMaster;
        return enemyMaster.ItemDropFloorCount >= 1 && table?.FloorMaster is { } firstFloor
            ? MasterGetter.CollectFloorItemMasters(
                    firstFloor.Id + enemyMaster.ItemDropFloorCount - 1, _dungeon.IsExcludeDungeonEscapeItemInEnemyDrop)
                .Where(row => row.ItemMaster is not { Type: ItemCategoryType.Feed })
            : [];
    }

    private IEnumerable<int> GetFloorIds() => Enumerable.Range(_dungeon.FirstFloorId, _dungeon.FloorCount);
}
