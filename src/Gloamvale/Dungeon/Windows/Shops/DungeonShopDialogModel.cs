namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The goods that are sold inside dungeons.</summary>
/// <param name="masters">Have the goods.</param>
/// <param name="productModel">Pays for them.</param>
/// <param name="obtain">Puts them into the player's bag.</param>
public sealed class DungeonShopDialogModel(MasterRepository masters, ProductModel productModel, Action<RewardItem> obtain)
{
    public DungeonShopContentModel[] ContentModels { get; } =
        [.. (masters.DungeonShopSettingMaster.DungeonShopMasters ?? []).Select(item => new DungeonShopContentModel(item, productModel, obtain))];

    public int Medal => productModel.Medal.Item;
}
