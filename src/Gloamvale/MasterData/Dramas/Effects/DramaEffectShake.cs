/*
 * Shakes its target; Distance may be null, so readers need a fallback.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaEffectType.Shake)]
public sealed partial class DramaEffectShake : DramaEffect
{
    [Field(1)] public double? Distance { get; set; }
}
