/*
 * Sets the background to a plain colour, which the row must give.
 */
using GeneratedCommon;
using Color = GeneratedCommon.CommonTypes.Color;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.BackgroundColor)]
public sealed partial class DramaActionBackgroundColor : DramaAction
{
    [Field(1)] public Color Color { get; set; }
}
