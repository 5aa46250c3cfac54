using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
[Family(typeof(DramaEffectShake), typeof(DramaEffectFade), Discriminator = typeof(DramaEffectType))]
public abstract partial class DramaEffect
{
    /// <summary>Whether the scene then waits for the player.</summary>
    [Field(0)] public bool? IsWaitReactionAfterEffect { get; set; }
}
