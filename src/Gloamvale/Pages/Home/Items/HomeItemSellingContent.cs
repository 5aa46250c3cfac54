namespace Pelvane.Gloamvale.Pages.Home;

public sealed class HomeItemSellingContent : ItemContent<HomeItemSellingContentModel>
{
    public HomeItemSellingContent(RowFrame frame)
        : base(frame) => Show(() => TermExtensions.FormatGold(Model.Price), frame.Value);
}
