using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryMasterType.Enemy)]
public sealed partial class GalleryMasterEnemy : GalleryMaster
{
    [Field(4, ArrayRequired = true), RefersTo(typeof(EnemyMaster))] public int[] EnemyMasterIds { get; set; }

    public int EnemyMasterId => EnemyMasterIds[0];
}
