using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An enemy that is placed besides the random ones.</summary>
[Record(Dependent = true)]
public sealed partial class FloorPrearrangedEnemy
{
    [Field(0), RefersTo(typeof(EnemyMaster))] public int EnemyMasterId { get; set; }

    /// <summary>In percent.</summary>
    [Field(1)] public int Probability { get; set; }
}
