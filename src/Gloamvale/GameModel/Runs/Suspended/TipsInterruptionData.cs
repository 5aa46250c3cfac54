using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class TipsInterruptionData
{
    [Field(0)] public int TipsId { get; set; }

    [Field(1)] public int Loc { get; set; }
}
