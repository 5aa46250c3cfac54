/*
 * Shows a narration made of DramaMessage entries, the same type that DramaTalk uses; the narration
 * id and background colour are optional.
 */
using GeneratedCommon;
using Color = GeneratedCommon.CommonTypes.Color;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.ShowNarration)]
public sealed partial class DramaActionShowNarration : DramaAction
{
    [Field(1)] public int? NarrationId { get; set; }

    [Field(2)] public Color? BackgroundColor { get; set; }

    [Field(3, ArrayRequired = true)] public DramaMessage[] Messages { get; set; }
}
