using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <content>The tables: each by itself, a row by its key, and all rows.</content>
public sealed partial class MasterRepository
{
    /// <summary>All tables in the order in which they are loaded.</summary>
    private IMasterTable[] Tables =>
    [
        Alias,
        BonusAbilityLottery,
        Character,
        Drama,
        Dungeon,
        EnemyDropItem,
        Enemy,
        Expedition,
        FixedFloor,
        FloorEnemy,
        FloorItem,
        Floor,
        FloorSetting,
        FloorTrap,
        GameSetting,
        Gift,
        Help,
        ItemGuide,
        Item,
        Language,
        PlayerExp,
        Product,
        TermDefinition,
        Tips,
        Trap,
        Gallery,
        Shop,
    ];

    public MasterTable<AliasMaster> Alias { get; } = new();

    public IReadOnlyList<AliasMaster> Aliass => Alias.Items;

    public AliasMaster? GetAlias(int? id) => Alias.GetItem(id);

    public MasterTable<BonusAbilityLotteryMaster> BonusAbilityLottery { get; } = new();

    public IReadOnlyList<BonusAbilityLotteryMaster> BonusAbilityLotterys => BonusAbilityLottery.Items;

    public BonusAbilityLotteryMaster? GetBonusAbilityLottery(ItemCategoryType? type) => BonusAbilityLottery.GetItem(new Identity((long?)type));

    public MasterTable<CharacterMaster> Character { get; } = new();

    public IReadOnlyList<CharacterMaster> Characters => Character.Items;

    public CharacterMaster? GetCharacter(int? id) => Character.GetItem(id);

    public MasterTable<DramaMaster> Drama { get; } = new();

    public IReadOnlyList<DramaMaster> Dramas => Drama.Items;

    public DramaMaster? GetDrama(int? id) => Drama.GetItem(id);

    public MasterTable<DungeonMaster> Dungeon { get; } = new();

    public IReadOnlyList<DungeonMaster> Dungeons => Dungeon.Items;

    public DungeonMaster? GetDungeon(int? id) => Dungeon.GetItem(id);

    public MasterTable<EnemyDropItemMaster> EnemyDropItem { get; } = new();

    public IReadOnlyList<EnemyDropItemMaster> EnemyDropItems => EnemyDropItem.Items;

    public EnemyDropItemMaster? GetEnemyDropItem(int? id) => EnemyDropItem.GetItem(id);

    public MasterTable<EnemyMaster> Enemy { get; } = new();

    public IReadOnlyList<EnemyMaster> Enemys => Enemy.Items;

    public EnemyMaster? GetEnemy(int? id) => Enemy.GetItem(id);

    public MasterTable<ExpeditionMaster> Expedition { get; } = new();

    public IReadOnlyList<ExpeditionMaster> Expeditions => Expedition.Items;

    public ExpeditionMaster? GetExpedition(int? id) => Expedition.GetItem(id);

    public MasterTable<FixedFloorMaster> FixedFloor { get; } = new();

    public IReadOnlyList<FixedFloorMaster> FixedFloors => FixedFloor.Items;

    public FixedFloorMaster? GetFixedFloor(int? id) => FixedFloor.GetItem(id);

    public MasterTable<FloorEnemyMaster> FloorEnemy { get; } = new();

    public IReadOnlyList<FloorEnemyMaster> FloorEnemys => FloorEnemy.Items;

    public FloorEnemyMaster? GetFloorEnemy(int? id) => FloorEnemy.GetItem(id);

    public MasterTable<FloorItemMaster> FloorItem { get; } = new();

    public IReadOnlyList<FloorItemMaster> FloorItems => FloorItem.Items;

    public FloorItemMaster? GetFloorItem(int? id) => FloorItem.GetItem(id);

    public MasterTable<FloorMaster> Floor { get; } = new();

    public IReadOnlyList<FloorMaster> Floors => Floor.Items;

    public FloorMaster? GetFloor(int? id) => Floor.GetItem(id);

    public MasterTable<FloorSettingMaster> FloorSetting { get; } = new();

    public IReadOnlyList<FloorSettingMaster> FloorSettings => FloorSetting.Items;

    public FloorSettingMaster? GetFloorSetting(int? id) => FloorSetting.GetItem(id);

    public MasterTable<FloorTrapMaster> FloorTrap { get; } = new();

    public IReadOnlyList<FloorTrapMaster> FloorTraps => FloorTrap.Items;

    public FloorTrapMaster? GetFloorTrap(int? id) => FloorTrap.GetItem(id);

    public MasterTable<GameSettingMaster> GameSetting { get; } = new();

    public IReadOnlyList<GameSettingMaster> GameSettings => GameSetting.Items;

    public GameSettingMaster? GetGameSetting(int? id) => GameSetting.GetItem(id);

    public MasterTable<GiftMaster> Gift { get; } = new();

    public IReadOnlyList<GiftMaster> Gifts => Gift.Items;

    public GiftMaster? GetGift(int? id) => Gift.GetItem(id);

    public MasterTable<HelpMaster> Help { get; } = new();

    public IReadOnlyList<HelpMaster> Helps => Help.Items;

    public HelpMaster? GetHelp(int? id) => Help.GetItem(id);

    public MasterTable<ItemGuideMaster> ItemGuide { get; } = new();

    public IReadOnlyList<ItemGuideMaster> ItemGuides => ItemGuide.Items;

    public ItemGuideMaster? GetItemGuide(int? id) => ItemGuide.GetItem(id);

    public MasterTable<ItemMaster> Item { get; } = new();

    public IReadOnlyList<ItemMaster> Items => Item.Items;

    public ItemMaster? GetItem(int? id) => Item.GetItem(id);

    public MasterTable<LanguageMaster> Language { get; } = new();

    public IReadOnlyList<LanguageMaster> Languages => Language.Items;

    public LanguageMaster? GetLanguage(LanguageCode? code) => Language.GetItem(new Identity((long?)code));

    public MasterTable<PlayerExpMaster> PlayerExp { get; } = new();

    public IReadOnlyList<PlayerExpMaster> PlayerExps => PlayerExp.Items;

    public PlayerExpMaster? GetPlayerExp(int? id) => PlayerExp.GetItem(id);

    public MasterTable<ProductMaster> Product { get; } = new();

    public IReadOnlyList<ProductMaster> Products => Product.Items;

    public ProductMaster? GetProduct(int? id) => Product.GetItem(id);

    public MasterTable<TermDefinitionMaster> TermDefinition { get; } = new();

    public IReadOnlyList<TermDefinitionMaster> TermDefinitions => TermDefinition.Items;

    public TermDefinitionMaster? GetTermDefinition(string? key) => TermDefinition.GetItem(new Identity(key));

    public MasterTable<TipsMaster> Tips { get; } = new();

    public IReadOnlyList<TipsMaster> Tipss => Tips.Items;

    public TipsMaster? GetTips(int? id) => Tips.GetItem(id);

    public MasterTable<TrapMaster> Trap { get; } = new();

    public IReadOnlyList<TrapMaster> Traps => Trap.Items;

    public TrapMaster? GetTrap(int? id) => Trap.GetItem(id);

    public MasterTable<GalleryMaster> Gallery { get; } = new();

    public IReadOnlyList<GalleryMaster> Gallerys => Gallery.Items;

    public GalleryMaster? GetGallery(int? id) => Gallery.GetItem(id);

    public MasterTable<ShopMaster> Shop { get; } = new();

    public IReadOnlyList<ShopMaster> Shops => Shop.Items;

    public ShopMaster? GetShop(int? id) => Shop.GetItem(id);
}
