/*
 * Applies to an actor at a given position; both the position and the picture are required.
 */
using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.EffectActor)]
public sealed partial class DramaActionEffectActor : DramaAction
{
    [Field(1)] public PortraitAlignment Alignment { get; set; }

    [Field(2)] public DramaActorDisplay Actor { get; set; }
}
