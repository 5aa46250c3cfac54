using PvCommon;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A row of the shop that sells for medals.</summary>
public sealed class MedalShopContent : ShopContentBase<MedalShopContentModel>
{
    public MedalShopContent(RowFrame frame)
        : base(frame)
    {
        var price = new PriceTag(frame);
        Show(() => Model, model => price.Show(
            Currency.Medal, model.Price is { } medals ? string.Format(TermDefinition.MedalShopContent.PriceFormat, medals.ToSeparateString()) : "", model.IsAffordable));
    }
}
