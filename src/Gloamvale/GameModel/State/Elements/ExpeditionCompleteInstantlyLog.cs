using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>How many expeditions the player has ended at once on one day.</summary>
[Record]
public sealed partial class ExpeditionCompleteInstantlyLog
{
    [Field(0)] public DateTimeOffset DateTime { get; set; }

    [Field(1)] public int Count { get; set; }
}
