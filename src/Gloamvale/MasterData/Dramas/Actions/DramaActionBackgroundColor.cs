using GeneratedCommon;
using GeneratedCommon.CommonTypes;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.BackgroundColor)]
public sealed partial class DramaActionBackgroundColor : DramaAction
{
    [Field(1)] public Color Color { get; set; }
}
