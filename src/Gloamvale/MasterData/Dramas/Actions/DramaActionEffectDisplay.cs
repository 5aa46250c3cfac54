/*
 * Plays a DramaEffect, either shake or fade, on the display.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.EffectDisplay)]
public sealed partial class DramaActionEffectDisplay : DramaAction
{
    [Field(1)] public DramaEffect Effect { get; set; }
}
