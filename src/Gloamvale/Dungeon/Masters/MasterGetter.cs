/*
 * Answers the dungeon's questions from one repository. Single rows are found by id or as the first
 * match, while the methods that collect rows for floors work in two steps: CollectSettingIds turns
 * floor ids into setting ids, then rows are kept by those ids and by a probability above zero. The
 * experience table and the chooser for mimics are made once with the object; the other look-ups
 * ask the repository at each call. An unknown floor adds no setting id, so it brings no rows, yet
 * GetFloorSettingMasterOrDefault still returns a setting for it.
 */
using PvCommon.Randoms;

namespace InGame;

/// <summary>The dungeon's look-ups in the tables. What is missing there gives null or nothing, never an error.</summary>
public sealed class MasterGetter(MasterRepository repository)
{
    /// <summary>
    /// Made from the whole item table; RandomChooseItemMasterForMimic narrows it by type at each
    /// draw, and gold isn't among the types it lists.
    /// </summary>
    private readonly RandomChooser<ItemMaster> _itemMasterRandomChooser = new(repository.Items);

    /// <summary>
    /// Copies the levels' numbers into its own arrays when this object is made, so rows changed
    /// later don't reach it.
    /// </summary>
    public PlayerExpTable PlayerExpTable { get; } = new(repository.PlayerExps);

    public GameSettingMasterDungeon DungeonSettingMaster => repository.DungeonSettingMaster;

    public IEnumerable<FloorMaster> FloorMasters => repository.Floors;

    public IEnumerable<FloorSettingMaster> FloorSettingMasters => repository.FloorSettings;

    public IEnumerable<FloorEnemyMaster> FloorEnemyMasters => repository.FloorEnemys;

    public IEnumerable<FloorItemMaster> FloorItemMasters => repository.FloorItems;

    public IEnumerable<FloorTrapMaster> FloorTrapMasters => repository.FloorTraps;

    public IEnumerable<EnemyMaster> EnemyMasters => repository.Enemys;

    public IEnumerable<ItemMaster> ItemMasters => repository.Items;

    public IEnumerable<TrapMaster> TrapMasters => repository.Traps;

    public IEnumerable<HelpMaster> HelpMasters => repository.Helps;

    public IEnumerable<TipsMaster> TipsMasters => repository.Tipss;

    public IEnumerable<EnemyDropItemMaster> EnemyDropItemMasters => repository.EnemyDropItems;

    public FloorMaster? FindFloorMaster(int floorId) => repository.GetFloor(floorId);

    public EnemyMaster? FindEnemyMaster(int masterId) => repository.GetEnemy(masterId);

    /// <summary>
    /// When several rows match, the first in table order wins.
    /// </summary>
    public EnemyMaster? FindEnemyMaster(Func<EnemyMaster, bool> predicate) => EnemyMasters.FirstOrDefault(predicate);

    public EnemyMaster[] FilterEnemyMaster(Func<EnemyMaster, bool> predicate) => [.. EnemyMasters.Where(predicate)];

    public ItemMaster? FindItemMaster(int masterId) => repository.GetItem(masterId);

    public ItemMaster? FindGoldItemMaster() => ItemMasters.FirstOrDefault(master => master.Type == ItemCategoryType.Gold);

    public TrapMaster? FindTrapMaster(int masterId) => repository.GetTrap(masterId);

    public TipsMaster? FindTipsMaster(int masterId) => repository.GetTips(masterId);

    public HelpMaster? FindHelpMaster(int? masterId) => repository.GetHelp(masterId);

    public Ability? GetBoostAbilityOrNull(int dungeonMasterId) => repository.GetDungeon(dungeonMasterId)?.BoostAbility;

    /// <summary>A floor without a setting is a small empty room.</summary>
    public FloorSettingMaster GetFloorSettingMasterOrDefault(int floorId) =>
        FindFloorMaster(floorId)?.FloorSettingMaster ?? DefaultMasterCreator.CreateFloorSettingMaster();

    /// <summary>What may appear on a floor, with its weights.</summary>
    public FloorEnemyMaster[] CollectFloorEnemyMasters(params IEnumerable<int> floorIds)
    {
        // Found once, before the rows are filtered. A floor with enemy table 7 and setting 3 gives
        // 7; without an enemy table of its own it gives 3. Floors that share an id add it once.
        var settingIds = CollectSettingIds(floorIds, floor => floor.FloorEnemySettingId);
        // Rows come in table order, not in the order of the floors. A row appears once even if
        // several floors use its setting, but one enemy may still have several rows.
        return [.. FloorEnemyMasters.Where(master => master.Probability > 0 && settingIds.Contains(master.SettingId))];
    }

    /// <inheritdoc cref="CollectFloorEnemyMasters"/>
    public FloorItemMaster[] CollectFloorItemMasters(int floorId, bool isExcludeDungeonEscapeItem)
    {
        var settingIds = CollectSettingIds([floorId], floor => floor.FloorItemSettingId);
        // A row whose item is missing stays in even when escape items are excluded, because the
        // comparison with true fails for null. Callers must be ready for a null ItemMaster.
        return
        [
            .. FloorItemMasters.Where(master =>
                master.Probability > 0
                && settingIds.Contains(master.SettingId)
                && !(isExcludeDungeonEscapeItem && master.ItemMaster?.HasDungeonEscapeSkill == true)),
        ];
    }

    /// <inheritdoc cref="CollectFloorEnemyMasters"/>
    public FloorTrapMaster[] CollectFloorTrapMasters(int floorId)
    {
        // The same fallback as for enemies and items: the floor's own trap table first, then its
        // setting.
        var settingIds = CollectSettingIds([floorId], floor => floor.FloorTrapSettingId);
        return [.. FloorTrapMasters.Where(master => master.Probability > 0 && settingIds.Contains(master.SettingId))];
    }

    /// <summary>The kinds of items that may lie on any of the floors, each once.</summary>
    public ItemMaster[] CollectItemMasters(IEnumerable<int> floorIds)
    {
        var settingIds = CollectSettingIds(floorIds, floor => floor.FloorItemSettingId);
        // Rows without an item are dropped by OfType, and the first row of each item id is kept.
        // The weights are lost here, and escape items stay in.
        return
        [
            .. FloorItemMasters
                .Where(master => master.Probability > 0 && settingIds.Contains(master.SettingId))
                .Select(master => master.ItemMaster)
                .OfType<ItemMaster>()
                .DistinctBy(master => master.Id),
        ];
    }

    /// <summary>What an enemy may drop, with its weights.</summary>
    public EnemyDropItemMaster[] CollectEnemyDropItemMasters(int enemyId) =>
        [.. EnemyDropItemMasters.Where(master => master.EnemyId == enemyId && master.Probability > 0)];

    /// <summary>Draws what a mimic looks like.</summary>
    public ItemMaster RandomChooseItemMasterForMimic(RandomBase random) => _itemMasterRandomChooser.Choose(
        master => master.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Food or ItemCategoryType.Potion
            or ItemCategoryType.Magic or ItemCategoryType.Wand or ItemCategoryType.Accessory,
        random);

    /// <summary>The ids by which the floors' rows are found; a floor without its own table uses that of its setting.</summary>
    private HashSet<int> CollectSettingIds(IEnumerable<int> floorIds, Func<FloorMaster, int?> getOwnSettingId) =>
        [.. floorIds.Select(FindFloorMaster).OfType<FloorMaster>().Select(floor => getOwnSettingId(floor) ?? floor.SettingId)];
}
