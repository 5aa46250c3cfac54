using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A stay in the village.</summary>
public sealed class HomeGroupModel(GameModel game, AdventureResult? adventureResult = null)
{
    /// <summary>What came of the run from which the player returns; null for any other way home.</summary>
    public AdventureResult? LatestAdventureResult { get; set; } = adventureResult;

    public CharacterModel CharacterModel => game.CharacterModel;

    public ItemModel ItemModel => game.ItemModel;

    public ShopModel ShopModel => game.ShopModel;

    public ExpeditionModel ExpeditionModel => game.ExpeditionModel;

    public OptionModel OptionModel => game.OptionModel;

    public DungeonModel DungeonModel => game.DungeonModel;

    public HomeModel HomeModel => game.HomeModel;

    public GalleryModel GalleryModel => game.GalleryModel;

    public ReadDramaModel ReadDramaModel => game.ReadDramaModel;

    public ProductModel ProductModel => game.ProductModel;

    public TimeProvider Clock => game.TimeService.Clock;

    public GameSettingMasterDungeon DungeonSettingMaster => game.Masters.DungeonSettingMaster;

    public CharacterMaster LatestSelectedCharacterMaster => game.Masters.GetCharacter(CharacterModel.LatestSelectedCharacterId)
        ?? throw new InvalidOperationException($"The tables have no character {CharacterModel.LatestSelectedCharacterId}.");

    public bool HasFreeMedals => ShopModel.Medal.Item < game.Masters.ShopSettingMaster.TotalMedalUpperLimit && ShopModel.GetAdViewers().Contains(false);

    public HomePageModel GetHome() => new(this);

    public DungeonGroupModel CreateDungeonGroupModel(int dungeonMasterId, int characterMasterId, int selectedFloorNumber, int playerLevel) =>
        new(game, dungeonMasterId, characterMasterId, selectedFloorNumber, playerLevel);

    public DungeonGroupModel CreateDungeonGroupModel(AdventureResult adventureResult) => new(game, adventureResult);

    public DungeonGroupModel CreateDungeonGroupModel(ExpeditionResult expeditionResult) => new(game, expeditionResult);

    public DungeonGroupModel CreateOpeningDungeonGroupModel() => DungeonGroupModel.CreateModelForOpening(game);

    public ProductMaster? GetProductMaster(int id) => game.Masters.GetProduct(id);

    public void SetLatestSelectedCharacter(int characterId) => CharacterModel.SetLatestSelectedCharacterId(characterId);

    /// <summary>Ends when the network has said what time it is, or has failed to.</summary>
    public Task AskForTimeAsync() => game.TimeService.GetNtpTimeAsync();

    /// <summary>Buys what can be bought of the products, in one save. False when none could.</summary>
    public bool PurchaseWithMedal(IEnumerable<ProductMaster?> products) =>
        game.SaveOnce(() => products.OfType<ProductMaster>().Count(product => PurchaseDialogModel.PurchaseWithMedal(ProductModel, product, null)) > 0);
}
