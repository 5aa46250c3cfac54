namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An entry that is sold for gold.</summary>
public sealed class ShopContentModel(ShopMasterGold master, int gold) : ShopContentModelBase(master, master.Item)
{
    public int SellingPrice => master.SellingPrice;

    public bool IsLimited => master.SellingType == SellingType.JustOnce;

    public bool IsAffordable => gold >= SellingPrice;
}
