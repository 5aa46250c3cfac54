using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryAchievementType.Enemy)]
public sealed partial class GalleryAchievementEnemy : GalleryAchievement
{
    /// <summary>The variant that the player met.</summary>
    [Field(1), RefersTo(typeof(EnemyMaster))] public int EnemyMasterId { get; set; }

    [Field(2)] public int KilledCount { get; set; }

    [Field(3)] public int CrystalDroppedCount { get; set; }

    [Field(4)] public bool? IsTamed { get; set; }
}
