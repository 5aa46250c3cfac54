using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A run that shows a fault, and where it was played.</summary>
[Record(Dependent = true)]
public sealed partial class DebugDungeonInterruptionData
{
    [Field(0)] public DebugInfo? DebugInfo { get; set; }

    [Field(1)] public DungeonInterruptionData? Data { get; set; }
}
