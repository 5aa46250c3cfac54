/*
 * Picks the picture of an actor for characters and stage actions alike; only ActorId is required,
 * while portrait, face and sprite effects may be null.
 */
using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

/// <summary>One picture of an actor.</summary>
[Record(Dependent = true)]
public sealed partial class DramaActorDisplay
{
    [Field(0), RefersTo(typeof(DramaActor))] public int ActorId { get; set; }

    [Field(1)] public int? PortraitId { get; set; }

    [Field(2)] public int? FacialId { get; set; }

    [Field(3)] public SpriteEffects? SpriteEffects { get; set; }
}
