using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class TrapInterruptionData
{
    [Field(0)] public int TrapId { get; set; }

    [Field(1)] public int Loc { get; set; }

    [Field(2)] public bool IsDiscovered { get; set; }
}
