namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The ladder of rewards for the gallery, or the one for the ranch.</summary>
public sealed class GalleryRewardSelectionDialogModel
{
    private readonly GalleryModel _galleryModel;

    public GalleryRewardSelectionDialogModel(MasterRepository masters, GalleryModel galleryModel, bool isRanchReward)
    {
        _galleryModel = galleryModel;
        var ladder = isRanchReward ? masters.GallerySettingMaster.RanchRewards : masters.GallerySettingMaster.GalleryRewards;
        RewardContentModels = Array.ConvertAll(
            ladder ?? [], step => new GalleryRewardSelectionContentModel(IsAcquiredReward(step.GiftMasterId), step.Count, step.GiftMaster!));
    }

    public GalleryRewardSelectionContentModel[] RewardContentModels { get; }

    public bool IsAcquiredReward(int giftMasterId) => _galleryModel.OpenedGalleryGiftIds.Contains(giftMasterId);
}
