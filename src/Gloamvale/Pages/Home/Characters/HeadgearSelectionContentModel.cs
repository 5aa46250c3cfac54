namespace Pelvane.Gloamvale.Pages.Home;

public sealed record HeadgearSelectionContentModel(ItemMaster Item, bool IsEquipped)
{
    public string ItemName => Item.GetDisplayName(0);
}
