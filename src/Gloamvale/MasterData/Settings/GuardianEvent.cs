using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A guardian that comes when the player stays too long.</summary>
[Record(Dependent = true)]
public sealed partial class GuardianEvent
{
    [Field(0)] public int OccurrenceTurn { get; set; }

    [Field(1)] public string? Message { get; set; }

    [Field(2), RefersTo(typeof(EnemyMaster))] public int? GuardianEnemyMasterId { get; set; }
}
