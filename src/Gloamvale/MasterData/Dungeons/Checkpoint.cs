using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A floor at which a run may start.</summary>
[Record]
public sealed partial class Checkpoint
{
    [Field(0)] public int FloorNumber { get; set; }

    [Field(1)] public int StartPlayerLevel { get; set; }
}
