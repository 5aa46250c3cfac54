using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryAchievementType.Item)]
public sealed partial class GalleryAchievementItem : GalleryAchievement
{
    [Field(1), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }

    [Field(2)] public bool IsAcquired { get; set; }
}
