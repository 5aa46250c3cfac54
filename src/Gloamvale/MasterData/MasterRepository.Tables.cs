using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <content>The tables: each by itself, a row by its key, and all rows.</content>
public abstract partial class MasterRepository
{
    public abstract IInventory<AliasMaster> Alias { get; }

    public IEnumerable<AliasMaster> Aliass => Alias.Items;

    public AliasMaster? GetAlias(int? id) => GetAlias(id.ToIdentity());

    public AliasMaster? GetAlias(Identity id) => Alias.GetItem(id);

    public abstract IInventory<BonusAbilityLotteryMaster> BonusAbilityLottery { get; }

    public IEnumerable<BonusAbilityLotteryMaster> BonusAbilityLotterys => BonusAbilityLottery.Items;

    public BonusAbilityLotteryMaster? GetBonusAbilityLottery(ItemCategoryType? type) => GetBonusAbilityLottery(type.ToIdentity());

    public BonusAbilityLotteryMaster? GetBonusAbilityLottery(Identity id) => BonusAbilityLottery.GetItem(id);

    public abstract IInventory<CharacterMaster> Character { get; }

    public IEnumerable<CharacterMaster> Characters => Character.Items;

    public CharacterMaster? GetCharacter(int? id) => GetCharacter(id.ToIdentity());

    public CharacterMaster? GetCharacter(Identity id) => Character.GetItem(id);

    public abstract IInventory<DramaMaster> Drama { get; }

    public IEnumerable<DramaMaster> Dramas => Drama.Items;

    public DramaMaster? GetDrama(int? id) => GetDrama(id.ToIdentity());

    public DramaMaster? GetDrama(Identity id) => Drama.GetItem(id);

    public abstract IInventory<DungeonMaster> Dungeon { get; }

    public IEnumerable<DungeonMaster> Dungeons => Dungeon.Items;

    public DungeonMaster? GetDungeon(int? id) => GetDungeon(id.ToIdentity());

    public DungeonMaster? GetDungeon(Identity id) => Dungeon.GetItem(id);

    public abstract IInventory<EnemyDropItemMaster> EnemyDropItem { get; }

    public IEnumerable<EnemyDropItemMaster> EnemyDropItems => EnemyDropItem.Items;

    public EnemyDropItemMaster? GetEnemyDropItem(int? id) => GetEnemyDropItem(id.ToIdentity());

    public EnemyDropItemMaster? GetEnemyDropItem(Identity id) => EnemyDropItem.GetItem(id);

    public abstract IInventory<EnemyMaster> Enemy { get; }

    public IEnumerable<EnemyMaster> Enemys => Enemy.Items;

    public EnemyMaster? GetEnemy(int? id) => GetEnemy(id.ToIdentity());

    public EnemyMaster? GetEnemy(Identity id) => Enemy.GetItem(id);

    public abstract IInventory<ExpeditionMaster> Expedition { get; }

    public IEnumerable<ExpeditionMaster> Expeditions => Expedition.Items;

    public ExpeditionMaster? GetExpedition(int? id) => GetExpedition(id.ToIdentity());

    public ExpeditionMaster? GetExpedition(Identity id) => Expedition.GetItem(id);

    public abstract IInventory<FixedFloorMaster> FixedFloor { get; }

    public IEnumerable<FixedFloorMaster> FixedFloors => FixedFloor.Items;

    public FixedFloorMaster? GetFixedFloor(int? id) => GetFixedFloor(id.ToIdentity());

    public FixedFloorMaster? GetFixedFloor(Identity id) => FixedFloor.GetItem(id);

    public abstract IInventory<FloorEnemyMaster> FloorEnemy { get; }

    public IEnumerable<FloorEnemyMaster> FloorEnemys => FloorEnemy.Items;

    public FloorEnemyMaster? GetFloorEnemy(int? id) => GetFloorEnemy(id.ToIdentity());

    public FloorEnemyMaster? GetFloorEnemy(Identity id) => FloorEnemy.GetItem(id);

    public abstract IInventory<FloorItemMaster> FloorItem { get; }

    public IEnumerable<FloorItemMaster> FloorItems => FloorItem.Items;

    public FloorItemMaster? GetFloorItem(int? id) => GetFloorItem(id.ToIdentity());

    public FloorItemMaster? GetFloorItem(Identity id) => FloorItem.GetItem(id);

    public abstract IInventory<FloorMaster> Floor { get; }

    public IEnumerable<FloorMaster> Floors => Floor.Items;

    public FloorMaster? GetFloor(int? id) => GetFloor(id.ToIdentity());

    public FloorMaster? GetFloor(Identity id) => Floor.GetItem(id);

    public abstract IInventory<FloorSettingMaster> FloorSetting { get; }

    public IEnumerable<FloorSettingMaster> FloorSettings => FloorSetting.Items;

    public FloorSettingMaster? GetFloorSetting(int? id) => GetFloorSetting(id.ToIdentity());

    public FloorSettingMaster? GetFloorSetting(Identity id) => FloorSetting.GetItem(id);

    public abstract IInventory<FloorTrapMaster> FloorTrap { get; }

    public IEnumerable<FloorTrapMaster> FloorTraps => FloorTrap.Items;

    public FloorTrapMaster? GetFloorTrap(int? id) => GetFloorTrap(id.ToIdentity());

    public FloorTrapMaster? GetFloorTrap(Identity id) => FloorTrap.GetItem(id);

    public abstract IInventory<GameSettingMaster> GameSetting { get; }

    public IEnumerable<GameSettingMaster> GameSettings => GameSetting.Items;

    public GameSettingMaster? GetGameSetting(int? id) => GetGameSetting(id.ToIdentity());

    public GameSettingMaster? GetGameSetting(Identity id) => GameSetting.GetItem(id);

    public abstract IInventory<GiftMaster> Gift { get; }

    public IEnumerable<GiftMaster> Gifts => Gift.Items;

    public GiftMaster? GetGift(int? id) => GetGift(id.ToIdentity());

    public GiftMaster? GetGift(Identity id) => Gift.GetItem(id);

    public abstract IInventory<HelpMaster> Help { get; }

    public IEnumerable<HelpMaster> Helps => Help.Items;

    public HelpMaster? GetHelp(int? id) => GetHelp(id.ToIdentity());

    public HelpMaster? GetHelp(Identity id) => Help.GetItem(id);

    public abstract IInventory<ItemGuideMaster> ItemGuide { get; }

    public IEnumerable<ItemGuideMaster> ItemGuides => ItemGuide.Items;

    public ItemGuideMaster? GetItemGuide(int? id) => GetItemGuide(id.ToIdentity());

    public ItemGuideMaster? GetItemGuide(Identity id) => ItemGuide.GetItem(id);

    public abstract IInventory<ItemMaster> Item { get; }

    public IEnumerable<ItemMaster> Items => Item.Items;

    public ItemMaster? GetItem(int? id) => GetItem(id.ToIdentity());

    public ItemMaster? GetItem(Identity id) => Item.GetItem(id);

    public abstract IInventory<LanguageMaster> Language { get; }

    public IEnumerable<LanguageMaster> Languages => Language.Items;

    public LanguageMaster? GetLanguage(LanguageCode? code) => GetLanguage(code.ToIdentity());

    public LanguageMaster? GetLanguage(Identity id) => Language.GetItem(id);

    public abstract IInventory<PlayerExpMaster> PlayerExp { get; }

    public IEnumerable<PlayerExpMaster> PlayerExps => PlayerExp.Items;

    public PlayerExpMaster? GetPlayerExp(int? id) => GetPlayerExp(id.ToIdentity());

    public PlayerExpMaster? GetPlayerExp(Identity id) => PlayerExp.GetItem(id);

    public abstract IInventory<ProductMaster> Product { get; }

    public IEnumerable<ProductMaster> Products => Product.Items;

    public ProductMaster? GetProduct(int? id) => GetProduct(id.ToIdentity());

    public ProductMaster? GetProduct(Identity id) => Product.GetItem(id);

    public abstract IInventory<TermDefinitionMaster> TermDefinition { get; }

    public IEnumerable<TermDefinitionMaster> TermDefinitions => TermDefinition.Items;

    public TermDefinitionMaster? GetTermDefinition(string? key) => GetTermDefinition(key.ToIdentity());

    public TermDefinitionMaster? GetTermDefinition(Identity id) => TermDefinition.GetItem(id);

    public abstract IInventory<TipsMaster> Tips { get; }

    public IEnumerable<TipsMaster> Tipss => Tips.Items;

    public TipsMaster? GetTips(int? id) => GetTips(id.ToIdentity());

    public TipsMaster? GetTips(Identity id) => Tips.GetItem(id);

    public abstract IInventory<TrapMaster> Trap { get; }

    public IEnumerable<TrapMaster> Traps => Trap.Items;

    public TrapMaster? GetTrap(int? id) => GetTrap(id.ToIdentity());

    public TrapMaster? GetTrap(Identity id) => Trap.GetItem(id);

    public abstract IInventory<GalleryMaster> Gallery { get; }

    public IEnumerable<GalleryMaster> Gallerys => Gallery.Items;

    public GalleryMaster? GetGallery(int? id) => GetGallery(id.ToIdentity());

    public GalleryMaster? GetGallery(Identity id) => Gallery.GetItem(id);

    public abstract IInventory<ShopMaster> Shop { get; }

    public IEnumerable<ShopMaster> Shops => Shop.Items;

    public ShopMaster? GetShop(int? id) => GetShop(id.ToIdentity());

    public ShopMaster? GetShop(Identity id) => Shop.GetItem(id);
}
