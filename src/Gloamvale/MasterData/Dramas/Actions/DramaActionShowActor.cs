/*
 * Puts an actor's picture at a position; DramaActionHideActor later needs only that position, and
 * the animation is optional.
 */
using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.ShowActor)]
public sealed partial class DramaActionShowActor : DramaAction
{
    [Field(1)] public PortraitAlignment Alignment { get; set; }

    [Field(2)] public DramaActorDisplay Actor { get; set; }

    [Field(3)] public ActorAnimation? Animation { get; set; }
}
