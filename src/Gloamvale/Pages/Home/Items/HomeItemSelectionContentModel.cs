using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Something in the bag or the storehouse.</summary>
public sealed partial class HomeItemSelectionContentModel(Item item, bool isEquipped) : BindableBase
{
    public Item Item => item;

    public bool IsEquipped => isEquipped;

    public int SellingPrice => item.SellingPrice;

    /// <summary>Whether it is ticked. The model keeps this, because views go to other rows while the list scrolls.</summary>
    [BindableProperty] public partial bool Selected { get; set; }
}
