using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Something that happens on the stage of a story scene.</summary>
[Record(Dependent = true)]
[Family(
    typeof(DramaActionShowActor),
    typeof(DramaActionHideActor),
    typeof(DramaActionEffectActor),
    typeof(DramaActionEffectDisplay),
    typeof(DramaActionMessageWindow),
    typeof(DramaActionEffectMessageWindow),
    typeof(DramaActionBackgroundColor),
    typeof(DramaActionBackgroundImage),
    typeof(DramaActionPlayMusic),
    typeof(DramaActionStopMusic),
    typeof(DramaActionPlaySoundEffect),
    typeof(DramaActionStopSoundEffect),
    typeof(DramaActionStopAllSoundEffects),
    typeof(DramaActionExit),
    typeof(DramaActionLoadSection),
    typeof(DramaActionBranchSection),
    typeof(DramaActionShowNarration),
    Discriminator = typeof(DramaActionType))]
public abstract partial class DramaAction
{
    /// <summary>In seconds.</summary>
    [Field(0)] public double? Duration { get; set; }
}
