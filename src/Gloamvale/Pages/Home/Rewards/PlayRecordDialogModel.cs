using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>How long the player has been in dungeons, and how much of the gallery and the ranch is filled.</summary>
public sealed class PlayRecordDialogModel(DungeonModel dungeonModel, GalleryModel galleryModel)
{
    public int TotalDungeonPlayTimeSeconds { get; } = dungeonModel.TotalDungeonPlayTimeSeconds;

    public Fraction<int> GalleryCount { get; } = new(galleryModel.GetGalleryCurrentCount(), galleryModel.GetGalleryTotalCount());

    public Fraction<int> RanchCount { get; } = new(galleryModel.GetTamedCount(), galleryModel.GetCanTameCount());

    public bool IsAcquiredReward(int giftMasterId) => galleryModel.OpenedGalleryGiftIds.Contains(giftMasterId);
}
