namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An entry of a shop, as it was when the shop listed it.</summary>
public abstract class ShopContentModelBase(ShopMaster master, RewardItem item)
{
    public ShopMaster Master => master;

    public bool IsNew { get; } = master.IsNew;

    public ItemMaster Thumbnail => item.ItemMaster!;

    public string DisplayName => item.GetDisplayNameWithColor();

    /// <summary>How strong a weapon or shield is; of other goods, what they do.</summary>
    public string Note => master switch
    {
        ShopMasterGold { Offense: { } offense } => $"{TermDefinition.Common.Attack} {offense}",
        ShopMasterGold { Defense: { } defense } => $"{TermDefinition.Common.Defence} {defense}",
        _ => Thumbnail.Description.ToGist(),
    };
}
