using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The player's whole progress.</summary>
[Record(Dependent = true)]
public sealed partial class Backup
{
    [Field(0)] public SyncResult? SyncResult { get; set; }

    [Field(1)] public Ranking? Ranking { get; set; }

    [Field(2)] public BackupReplayData[]? ReplayData { get; set; }

    [Field(3)] public DateTimeOffset? SavedDate { get; set; }
}
