namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A row of the shop that sells for gold.</summary>
public sealed class ShopContent : ShopContentBase<ShopContentModel>
{
    public ShopContent(RowFrame frame)
        : base(frame)
    {
        var limited = frame.AddBadge(TermDefinition.ShopContent.Limited).Object.Parent!;
        var price = new PriceTag(frame);
        Show(() => Model.IsLimited, isLimited => limited.ActiveSelf = isLimited);
        Show(() => Model, model => price.Show(Currency.Gold, TermExtensions.FormatGold(model.SellingPrice), model.IsAffordable));
    }
}
