using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The state of a run at some turn, and what the player did from there on.</summary>
[Record(Dependent = true)]
public sealed partial class DungeonReplayData
{
    [Field(0)] public DungeonInterruptionData InterruptionData { get; set; }

    [Field(1)] public DungeonReplayHistoryData HistoryData { get; set; }
}
