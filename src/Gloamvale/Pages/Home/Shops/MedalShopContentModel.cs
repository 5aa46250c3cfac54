namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Headgear that is sold for medals.</summary>
public sealed class MedalShopContentModel(ShopMasterMedal master, int medals) : ShopContentModelBase(master, master.Item)
{
    public ProductMaster ProductMaster => master.ProductMaster!;

    /// <summary>In medals; null for a product with another kind of price.</summary>
    public int? Price => (ProductMaster.Price as PriceMedal)?.Value;

    public bool IsAffordable => medals >= Price;
}
