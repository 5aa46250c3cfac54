/*
 * Jumps to the DramaSection whose Identifier equals SectionIdentifier, without asking the player.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.LoadSection)]
public sealed partial class DramaActionLoadSection : DramaAction
{
    [Field(1)] public string SectionIdentifier { get; set; }
}
