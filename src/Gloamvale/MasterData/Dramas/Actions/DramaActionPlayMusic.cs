/*
 * Starts music by name; LoopCount and Volume may be null, so the player must handle their absence.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.PlayMusic)]
public sealed partial class DramaActionPlayMusic : DramaAction
{
    [Field(1)] public string Name { get; set; }

    [Field(2)] public int? LoopCount { get; set; }

    [Field(3)] public double? Volume { get; set; }
}
