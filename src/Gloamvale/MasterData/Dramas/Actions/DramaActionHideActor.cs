/*
 * Hides an actor chosen by position alone, so no actor id is needed; the animation is optional.
 */
using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.HideActor)]
public sealed partial class DramaActionHideActor : DramaAction
{
    [Field(1)] public PortraitAlignment Alignment { get; set; }

    [Field(2)] public ActorAnimation? Animation { get; set; }
}
