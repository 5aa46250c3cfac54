namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A row of the shop that sells for gold.</summary>
public sealed class ShopContent : ShopContentBase<ShopContentModel>
{
    public ShopContent(RowFrame frame)
        : base(frame)
    {
        var limited = frame.AddBadge(TermDefinition.ShopContent.Limited).Object.Parent!;
        var price = new PriceTag(frame);

        // Above the price, since names need the rest of the row.
        var corner = frame.Object.AddChild("Corner", RectTransform.At(Alignment.UpperRight, 200, 28, -12, -4), new HorizontalLayoutGroup { ChildAlignment = Alignment.UpperRight });
        corner.Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        limited.Transform.SetParent(corner.Transform);
        limited.GetComponentInChildren<Text>()!.FontSize = 16;
        Show(() => Model.IsLimited, isLimited => limited.ActiveSelf = isLimited);
        Show(() => Model, model => price.Show(Currency.Gold, TermExtensions.FormatGold(model.SellingPrice), model.IsAffordable));
    }
}
