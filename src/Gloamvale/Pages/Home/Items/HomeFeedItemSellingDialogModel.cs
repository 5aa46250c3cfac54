namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What the player has ticked although nobody buys it.</summary>
public sealed class HomeFeedItemSellingDialogModel(IEnumerable<Item> items)
{
    public HomeFeedItemSellingContentModel[] ContentModels { get; } = [.. items.Select(static item => new HomeFeedItemSellingContentModel(item))];
}
