/*
 * Fades in or out, as Mode says; index 0 belongs to the base class.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaEffectType.Fade)]
public sealed partial class DramaEffectFade : DramaEffect
{
    [Field(1)] public FadeMode Mode { get; set; }
}
