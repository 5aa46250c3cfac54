using GeneratedCommon;
using PvCommon.Inventories;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <content>The tables: each by itself, a row by its key, and all rows.</content>
public sealed partial class MasterRepository
{
    /// <summary>Builds a repository from arrays of records; the tables that aren't among them stay empty.</summary>
    public MasterRepository(params IEnumerable<Array> tables)
    {
        var given = tables.ToDictionary(rows => rows.GetType().GetElementType()!);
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
        if (given.Keys.FirstOrDefault() is { } stranger)
        {
            throw new ArgumentException($"There is no table of {stranger}.", nameof(tables));
        }

        LinkProducts();

        CacheManager<T> Take<T>()
            where T : IIdentifiable
        {
            var rows = given.Remove(typeof(T), out var found) ? (T[])found : [];
            DependentExtensions.SetRepository(rows, this);
            var table = new CacheManager<T>(rows);

            // The rows are at hand, so there is nothing to wait for.
            table.Load(null).GetAwaiter().GetResult();
            return table;
        }
    }

    /// <summary>All tables in the order in which they are loaded.</summary>
    public IReadOnlyList<ICacheManager> All { get; }

    public CacheManager<AliasMaster> Alias { get; }

    public IReadOnlyList<AliasMaster> Aliass => Alias.Items;

    public AliasMaster? GetAlias(int? id) => Alias.GetItem(id.ToIdentity());

    public CacheManager<BonusAbilityLotteryMaster> BonusAbilityLottery { get; }

    public IReadOnlyList<BonusAbilityLotteryMaster> BonusAbilityLotterys => BonusAbilityLottery.Items;

    public BonusAbilityLotteryMaster? GetBonusAbilityLottery(ItemCategoryType? type) => BonusAbilityLottery.GetItem(type.ToIdentity());

    public CacheManager<CharacterMaster> Character { get; }

    public IReadOnlyList<CharacterMaster> Characters => Character.Items;

    public CharacterMaster? GetCharacter(int? id) => Character.GetItem(id.ToIdentity());

    public CacheManager<DramaMaster> Drama { get; }

    public IReadOnlyList<DramaMaster> Dramas => Drama.Items;

    public DramaMaster? GetDrama(int? id) => Drama.GetItem(id.ToIdentity());

    public CacheManager<DungeonMaster> Dungeon { get; }

    public IReadOnlyList<DungeonMaster> Dungeons => Dungeon.Items;

    public DungeonMaster? GetDungeon(int? id) => Dungeon.GetItem(id.ToIdentity());

    public CacheManager<EnemyDropItemMaster> EnemyDropItem { get; }

    public IReadOnlyList<EnemyDropItemMaster> EnemyDropItems => EnemyDropItem.Items;

    public EnemyDropItemMaster? GetEnemyDropItem(int? id) => EnemyDropItem.GetItem(id.ToIdentity());

    public CacheManager<EnemyMaster> Enemy { get; }

    public IReadOnlyList<EnemyMaster> Enemys => Enemy.Items;

    public EnemyMaster? GetEnemy(int? id) => Enemy.GetItem(id.ToIdentity());

    public CacheManager<ExpeditionMaster> Expedition { get; }

    public IReadOnlyList<ExpeditionMaster> Expeditions => Expedition.Items;

    public ExpeditionMaster? GetExpedition(int? id) => Expedition.GetItem(id.ToIdentity());

    public CacheManager<FixedFloorMaster> FixedFloor { get; }

    public IReadOnlyList<FixedFloorMaster> FixedFloors => FixedFloor.Items;

    public FixedFloorMaster? GetFixedFloor(int? id) => FixedFloor.GetItem(id.ToIdentity());

    public CacheManager<FloorEnemyMaster> FloorEnemy { get; }

    public IReadOnlyList<FloorEnemyMaster> FloorEnemys => FloorEnemy.Items;

    public FloorEnemyMaster? GetFloorEnemy(int? id) => FloorEnemy.GetItem(id.ToIdentity());

    public CacheManager<FloorItemMaster> FloorItem { get; }

    public IReadOnlyList<FloorItemMaster> FloorItems => FloorItem.Items;

    public FloorItemMaster? GetFloorItem(int? id) => FloorItem.GetItem(id.ToIdentity());

    public CacheManager<FloorMaster> Floor { get; }

    public IReadOnlyList<FloorMaster> Floors => Floor.Items;

    public FloorMaster? GetFloor(int? id) => Floor.GetItem(id.ToIdentity());

    public CacheManager<FloorSettingMaster> FloorSetting { get; }

    public IReadOnlyList<FloorSettingMaster> FloorSettings => FloorSetting.Items;

    public FloorSettingMaster? GetFloorSetting(int? id) => FloorSetting.GetItem(id.ToIdentity());

    public CacheManager<FloorTrapMaster> FloorTrap { get; }

    public IReadOnlyList<FloorTrapMaster> FloorTraps => FloorTrap.Items;

    public FloorTrapMaster? GetFloorTrap(int? id) => FloorTrap.GetItem(id.ToIdentity());

    public CacheManager<GameSettingMaster> GameSetting { get; }

    public IReadOnlyList<GameSettingMaster> GameSettings => GameSetting.Items;

    public GameSettingMaster? GetGameSetting(int? id) => GameSetting.GetItem(id.ToIdentity());

    public CacheManager<GiftMaster> Gift { get; }

    public IReadOnlyList<GiftMaster> Gifts => Gift.Items;

    public GiftMaster? GetGift(int? id) => Gift.GetItem(id.ToIdentity());

    public CacheManager<HelpMaster> Help { get; }

    public IReadOnlyList<HelpMaster> Helps => Help.Items;

    public HelpMaster? GetHelp(int? id) => Help.GetItem(id.ToIdentity());

    public CacheManager<ItemGuideMaster> ItemGuide { get; }

    public IReadOnlyList<ItemGuideMaster> ItemGuides => ItemGuide.Items;

    public ItemGuideMaster? GetItemGuide(int? id) => ItemGuide.GetItem(id.ToIdentity());

    public CacheManager<ItemMaster> Item { get; }

    public IReadOnlyList<ItemMaster> Items => Item.Items;

    public ItemMaster? GetItem(int? id) => Item.GetItem(id.ToIdentity());

    public CacheManager<LanguageMaster> Language { get; }

    public IReadOnlyList<LanguageMaster> Languages => Language.Items;

    public LanguageMaster? GetLanguage(LanguageCode? code) => Language.GetItem(code.ToIdentity());

    public CacheManager<PlayerExpMaster> PlayerExp { get; }

    public IReadOnlyList<PlayerExpMaster> PlayerExps => PlayerExp.Items;

    public PlayerExpMaster? GetPlayerExp(int? id) => PlayerExp.GetItem(id.ToIdentity());

    public CacheManager<ProductMaster> Product { get; }

    public IReadOnlyList<ProductMaster> Products => Product.Items;

    public ProductMaster? GetProduct(int? id) => Product.GetItem(id.ToIdentity());

    public CacheManager<TermDefinitionMaster> TermDefinition { get; }

    public IReadOnlyList<TermDefinitionMaster> TermDefinitions => TermDefinition.Items;

    public TermDefinitionMaster? GetTermDefinition(string? key) => TermDefinition.GetItem(key.ToIdentity());

    public CacheManager<TipsMaster> Tips { get; }

    public IReadOnlyList<TipsMaster> Tipss => Tips.Items;

    public TipsMaster? GetTips(int? id) => Tips.GetItem(id.ToIdentity());

    public CacheManager<TrapMaster> Trap { get; }

    public IReadOnlyList<TrapMaster> Traps => Trap.Items;

    public TrapMaster? GetTrap(int? id) => Trap.GetItem(id.ToIdentity());

    public CacheManager<GalleryMaster> Gallery { get; }

    public IReadOnlyList<GalleryMaster> Gallerys => Gallery.Items;

    public GalleryMaster? GetGallery(int? id) => Gallery.GetItem(id.ToIdentity());

    public CacheManager<ShopMaster> Shop { get; }

    public IReadOnlyList<ShopMaster> Shops => Shop.Items;

    public ShopMaster? GetShop(int? id) => Shop.GetItem(id.ToIdentity());
}
