using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The replays that a suspended run goes on recording.</summary>
[Record(Dependent = true)]
public sealed partial class DungeonReplayInterruptionData
{
    /// <summary>How many acts a replay spans.</summary>
    [Field(0)] public int ReplayTurns { get; set; }

    [Field(1)] public DungeonReplayData Primary { get; set; }

    [Field(2)] public DungeonReplayData? Secondary { get; set; }

    /// <summary>Kept from the moment when the boss died.</summary>
    [Field(3)] public DungeonReplayData? BossDeath { get; set; }

    /// <summary>That of the saved run up to which they go.</summary>
    [Field(4)] public long? Stamp { get; set; }
}
