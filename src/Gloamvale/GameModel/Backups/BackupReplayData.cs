using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class BackupReplayData
{
    /// <summary>The date of the run, which names the replay's file.</summary>
    [Field(0)] public string? FileNamePrefix { get; set; }

    [Field(1)] public DungeonReplayData? DungeonReplayData { get; set; }
}
