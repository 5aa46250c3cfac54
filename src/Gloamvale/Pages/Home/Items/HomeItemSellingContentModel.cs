namespace Pelvane.Gloamvale.Pages.Home;

public sealed record HomeItemSellingContentModel(Item Item, bool IsEquipped) : ItemContentModel(new(Item, IsEquipped), Item.GetDisplayNameWithColor())
{
    public int Price => Item.SellingPrice;
}
