/*
 * Plays the same kinds of DramaEffect as DramaActionEffectDisplay, but on the message window.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.EffectMessageWindow)]
public sealed partial class DramaActionEffectMessageWindow : DramaAction
{
    [Field(1)] public DramaEffect Effect { get; set; }
}
