namespace Pelvane.Gloamvale.Pages.Home;

/// <param name="Item">The goods with their prices.</param>
/// <param name="ProductModel">Pays for them.</param>
/// <param name="Obtain">Puts them into the player's bag.</param>
public sealed record DungeonShopContentModel(DungeonShopMaster Item, ProductModel ProductModel, Action<RewardItem> Obtain);
