using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GalleryMasterType.Enemy)]
public sealed partial class GalleryMasterEnemy : GalleryMaster
{
    [Field(4, ArrayRequired = true)] public int[] EnemyMasterIds { get; set; }

    public int EnemyMasterId => EnemyMasterIds[0];

    public IEnumerable<EnemyMaster?> EnemyMasters => EnemyMasterIds.Select(id => MasterRepository.GetEnemy(id));
}
