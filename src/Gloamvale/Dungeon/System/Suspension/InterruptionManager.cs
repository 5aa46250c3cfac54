using Pelvane.Gloamvale.Game;

namespace InGame;

/// <summary>Keeps the suspended run in two files: its state, and the replay that it goes on recording.</summary>
public sealed class InterruptionManager(DungeonInterruptionStorage storage, DungeonReplayInterruptionStorage replayStorage)
{
    /// <summary>Writes nothing while a replay is watched.</summary>
    public void Save(DungeonInterruptionData data, ReplayManager replayManager)
    {
        if (replayManager.IsRecording)
        {
            data.Stamp = Random.Shared.NextInt64();
            storage.Save(data);
            replayManager.SaveForInterruption(replayStorage, data.Stamp);
        }
    }

    public DungeonInterruptionData? Read() => storage.Read();

    public bool Exists() => storage.Exists();

    public void Delete()
    {
        storage.Delete();
        replayStorage.Delete();
    }

    /// <summary>Ends a run that can't go on. True when what the hero carried came home; otherwise its files are set aside.</summary>
    public bool Abandon(DungeonModel dungeons)
    {
        if (Exists() && dungeons.RescueItemsFromDungeonInterruptionData())
        {
            Delete();
            return true;
        }

        SetAside();
        return false;
    }

    /// <summary>Makes way for another run, but keeps what can't be read.</summary>
    public void SetAside()
    {
        storage.SetAside();
        replayStorage.SetAside();
    }

    /// <summary>
    /// Goes on recording. After a stop between the two writes of a save the replay is missing or lacks the last acts; it then
    /// begins anew with the state that was saved, as does one that is damaged.
    /// </summary>
    public ReplayManager CreateReplayManager()
    {
        var (run, stored) = (Read(), replayStorage.ReadIfReadable());
        var data = stored?.Stamp == run?.Stamp ? stored : null;
        var primary = ReplayBuffer.From(data?.Primary) ?? (run is null ? null : new ReplayBuffer(run));
        return new ReplayManager(
            stored?.ReplayTurns ?? 0,
            primary,
            ReplayBuffer.From(data?.Secondary),
            ReplayBuffer.From(data?.BossDeath),
            isRestoreFromInterruption: true);
    }

    /// <summary>Reads a run from text, and says whether it could go on.</summary>
    public ValidateResultType Deserialize(string json, out DungeonInterruptionData? data) => Validate(data = storage.Deserialize(json));

    /// <inheritdoc cref="DungeonInterruptionStorage.Debug_Deserialize"/>
    public DebugDungeonInterruptionData? Debug_Deserialize(string json) => storage.Debug_Deserialize(json);

    /// <summary>Makes a run the suspended one, without its replay.</summary>
    public void Debug_Save(DungeonInterruptionData data) => storage.Save(data);

    public ValidateResultType Validate() => Validate(Read());

    public static ValidateResultType Validate(DungeonInterruptionData? data) =>
        data is { PlayerInterruptionData: not null, GameLogicRandomState: not null } ? ValidateResultType.Success : ValidateResultType.Error;
}
