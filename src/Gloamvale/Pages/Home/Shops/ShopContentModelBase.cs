namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An entry of a shop, as it was when the shop listed it.</summary>
public abstract class ShopContentModelBase(ShopMaster master, RewardItem item)
{
    public ShopMaster Master => master;

    public bool IsNew { get; } = master.IsNew;

    public ItemMaster Thumbnail => item.ItemMaster!;

    public string DisplayName => item.GetDisplayNameWithColor();
}
