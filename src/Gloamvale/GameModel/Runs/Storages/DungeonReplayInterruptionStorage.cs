namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the replays that a suspended run goes on recording.</summary>
public sealed class DungeonReplayInterruptionStorage(SaveFolder folder)
    : RunStorage<DungeonReplayInterruptionData>(ReplayInterruptionDataFileName, folder)
{
    public const string ReplayInterruptionDataFileName = "replay-interruptiondata.dat";

    public bool ExistsDungeonReplayInterruptionData() => ExistsStorage(ReplayInterruptionDataFileName);
}
