using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>How far the player has got with one entry of the collection.</summary>
[Record(Key = nameof(GalleryMasterId), Dependent = true)]
[Family(typeof(GalleryAchievementEnemy), typeof(GalleryAchievementItem), Discriminator = typeof(GalleryAchievementType))]
public abstract partial class GalleryAchievement
{
    [Field(0), RefersTo(typeof(GalleryMaster))] public int GalleryMasterId { get; set; }
}
