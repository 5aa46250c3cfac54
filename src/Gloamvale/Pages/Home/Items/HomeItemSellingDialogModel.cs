namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What is about to be sold.</summary>
public sealed class HomeItemSellingDialogModel(ItemModel itemModel, IReadOnlyList<Item> items)
{
    public HomeItemSellingContentModel[] ContentModels { get; } =
        [.. items.Select(item => new HomeItemSellingContentModel(item, itemModel.IsEquippedItem(item)))];

    public bool ContainsEquippedItem => ContentModels.Any(static row => row.Thumbnail.IsEquipped);

    public long TotalPrice => ContentModels.Sum(static row => (long)row.Price);
}
