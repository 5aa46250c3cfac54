/*
 * Declares the tables of the repository and fills them from arrays of records. The constructor
 * sorts the arrays by record type, lets Take claim one for each table, rejects what is left over
 * and then runs the normal load, which also links the products to their sellers. A table's place
 * in All is its identity elsewhere: GetVersion and the bits that choose tables for a load go by
 * that index. A new table therefore needs a property, an entry in All and a case in GetVersion at
 * the same place.
 */
using GeneratedCommon;
using PvCommon.Inventories;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <content>The tables and their fixed order.</content>
public sealed partial class CacheMasterRepository
{
    /// <summary>Builds a repository from arrays of records; the tables that aren't among them stay empty.</summary>
    public CacheMasterRepository(params IEnumerable<Array> tables)
    {
        // Keyed by the array's own element type, so a ShopMasterMedal[] doesn't count as
        // ShopMaster rows and is rejected below. Two arrays of one type make ToDictionary throw.
        var given = tables.ToDictionary(rows => rows.GetType().GetElementType()!);
        // The entries run from top to bottom, and each assignment also yields its value, so a
        // property and its place in All share one manager.
        All =
        [
            Alias = Take<AliasMaster>(),
            BonusAbilityLottery = Take<BonusAbilityLotteryMaster>(),
            Character = Take<CharacterMaster>(),
            Drama = Take<DramaMaster>(),
            Dungeon = Take<DungeonMaster>(),
            EnemyDropItem = Take<EnemyDropItemMaster>(),
            Enemy = Take<EnemyMaster>(),
            Expedition = Take<ExpeditionMaster>(),
            FixedFloor = Take<FixedFloorMaster>(),
            FloorEnemy = Take<FloorEnemyMaster>(),
            FloorItem = Take<FloorItemMaster>(),
            Floor = Take<FloorMaster>(),
            FloorSetting = Take<FloorSettingMaster>(),
            FloorTrap = Take<FloorTrapMaster>(),
            GameSetting = Take<GameSettingMaster>(),
            Gift = Take<GiftMaster>(),
            Help = Take<HelpMaster>(),
            ItemGuide = Take<ItemGuideMaster>(),
            Item = Take<ItemMaster>(),
            Language = Take<LanguageMaster>(),
            PlayerExp = Take<PlayerExpMaster>(),
            Product = Take<ProductMaster>(),
            TermDefinition = Take<TermDefinitionMaster>(),
            Tips = Take<TipsMaster>(),
            Trap = Take<TrapMaster>(),
            Gallery = Take<GalleryMaster>(),
            Shop = Take<ShopMaster>(),
        ];
        // Has to come after the list, since Take has removed the known types by then and only
        // types without a table remain. The message names just one of them.
        if (given.Keys.FirstOrDefault() is { } stranger)
        {
            throw new ArgumentException($"There is no table of {stranger}.", nameof(tables));
        }

        // The rows are at hand, so there is nothing to wait for.
        LoadAllAsync(MasterVersion.Latest).GetAwaiter().GetResult();

        CacheManager<T> Take<T>()
            where T : IIdentifiable
        {
            // A type that wasn't given gets an empty array, so its table exists but has no rows.
            var rows = given.Remove(typeof(T), out var found) ? (T[])found : [];
            // The rows get to know a repository that is still being filled: tables further down
            // the list aren't assigned yet.
            DependentExtensions.SetRepository(rows, this);
            return new CacheManager<T>(rows);
        }
    }

    /// <summary>All tables in the order in which they are loaded.</summary>
    public IReadOnlyList<ICacheManager> All { get; }

    /// <summary>
    /// The table properties have no setter and get their value in the constructor's list; one left
    /// out there would stay null.
    /// </summary>
    public override CacheManager<AliasMaster> Alias { get; }

    public override CacheManager<BonusAbilityLotteryMaster> BonusAbilityLottery { get; }

    public override CacheManager<CharacterMaster> Character { get; }

    public override CacheManager<DramaMaster> Drama { get; }

    public override CacheManager<DungeonMaster> Dungeon { get; }

    public override CacheManager<EnemyDropItemMaster> EnemyDropItem { get; }

    /// <summary>
    /// Comes after EnemyDropItem, at place 6; swapping the two in All alone would load each with
    /// the other's version.
    /// </summary>
    public override CacheManager<EnemyMaster> Enemy { get; }

    public override CacheManager<ExpeditionMaster> Expedition { get; }

    public override CacheManager<FixedFloorMaster> FixedFloor { get; }

    public override CacheManager<FloorEnemyMaster> FloorEnemy { get; }

    public override CacheManager<FloorItemMaster> FloorItem { get; }

    public override CacheManager<FloorMaster> Floor { get; }

    public override CacheManager<FloorSettingMaster> FloorSetting { get; }

    public override CacheManager<FloorTrapMaster> FloorTrap { get; }

    public override CacheManager<GameSettingMaster> GameSetting { get; }

    public override CacheManager<GiftMaster> Gift { get; }

    public override CacheManager<HelpMaster> Help { get; }

    public override CacheManager<ItemGuideMaster> ItemGuide { get; }

    public override CacheManager<ItemMaster> Item { get; }

    public override CacheManager<LanguageMaster> Language { get; }

    public override CacheManager<PlayerExpMaster> PlayerExp { get; }

    /// <summary>
    /// After a load, each product is linked to the Shop or GameSetting row that sells it, so those
    /// tables have to be loaded too or the link isn't found.
    /// </summary>
    public override CacheManager<ProductMaster> Product { get; }

    public override CacheManager<TermDefinitionMaster> TermDefinition { get; }

    public override CacheManager<TipsMaster> Tips { get; }

    public override CacheManager<TrapMaster> Trap { get; }

    /// <summary>
    /// At place 25, behind Trap; moving it up beside GameSetting would shift the tables from there
    /// to Trap by one against GetVersion.
    /// </summary>
    public override CacheManager<GalleryMaster> Gallery { get; }

    /// <summary>
    /// The last place, 26; GetVersion gives null for a table added behind it until it has a case of
    /// its own.
    /// </summary>
    public override CacheManager<ShopMaster> Shop { get; }

    /// <summary>The version of the table at a place of <see cref="All"/>, or null where there is none.</summary>
    public static string? GetVersion(MasterVersion versions, int index) => index switch
    {
        0 => versions.Alias,
        1 => versions.BonusAbilityLottery,
        2 => versions.Character,
        3 => versions.Drama,
        4 => versions.Dungeon,
        5 => versions.EnemyDropItem,
        6 => versions.Enemy,
        7 => versions.Expedition,
        8 => versions.FixedFloor,
        9 => versions.FloorEnemy,
        10 => versions.FloorItem,
        11 => versions.Floor,
        12 => versions.FloorSetting,
        13 => versions.FloorTrap,
        14 => versions.GameSetting,
        15 => versions.Gift,
        16 => versions.Help,
        17 => versions.ItemGuide,
        18 => versions.Item,
        19 => versions.Language,
        20 => versions.PlayerExp,
        21 => versions.Product,
        22 => versions.TermDefinition,
        23 => versions.Tips,
        24 => versions.Trap,
        25 => versions.Gallery,
        26 => versions.Shop,
        _ => null,
    };
}
