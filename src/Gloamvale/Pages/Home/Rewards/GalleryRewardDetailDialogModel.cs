namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What one step of a ladder of rewards gives.</summary>
public sealed class GalleryRewardDetailDialogModel(GiftMaster gift)
{
    public string Name => gift.Name;

    public GalleryRewardContentModel[] ContentModels { get; } = Array.ConvertAll(gift.Items, static item => new GalleryRewardContentModel(item));
}
