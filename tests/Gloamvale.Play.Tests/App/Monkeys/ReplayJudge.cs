using GeneratedCommon;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// Requires every replay to end as its run did: those that the player watches, that of every finished run, and samples of what
/// a run would leave behind if it ended now.
/// </summary>
internal sealed class ReplayJudge(Tally tally)
{
    private readonly Queue<(DungeonReplayData Replay, Moment End, string Kind)> _waiting = [];

    /// <summary>How the replays of finished runs end, by the moment at which they begin.</summary>
    private readonly Dictionary<string, List<Moment>> _ends = [];

    private DateTimeOffset _lastResult;
    private Moment? _bossDeath;
    private int _bosses;
    private ReplayManager? _watched;

    /// <summary>To be called after every frame, with the run or replay on the screen.</summary>
    public void Check(GameModel game, MainSystem? run, Save[] saves)
    {
        foreach (var save in saves.Where(static save => !save.IsLost))
        {
            if (save.Record is DungeonInterruptionData saved)
            {
                NoteBosses(saved, game.Masters);
            }
            else if (save.Record is DungeonResultData result && result.Date != _lastResult)
            {
                NoteEnd(result, run!);
            }
        }

        if (run is { IsReplaying: true, GameState: not GameState.None })
        {
            _watched = run.ReplayManager;
        }
        else if (run is not null && run.ReplayManager == _watched)
        {
            _watched = null;
            var (start, end) = (new Moment(run.ReplayManager.CreateDungeonInterruptionData(), run.Masters), Moment.Of(run));
            var ends = _ends.GetValueOrDefault(start.Name) ?? throw new MonkeyException($"No run has left a replay that begins so: {start.Name}.");
            RequireSame(ends.Find(end.IsSameAs) ?? ends[^1], end, Tally.WatchedReplays);
        }
    }

    /// <summary>Takes down the replay of a run that waits for input.</summary>
    public void Sample(MainSystem run) => _waiting.Enqueue((run.ReplayManager.CreateReplayData(DungeonResultType.GiveUp), Moment.Of(run), Tally.SampledReplays));

    /// <summary>Plays back what has been taken down. There is one world at a time, so the program must have ended.</summary>
    public void PlayBack()
    {
        while (_waiting.TryDequeue(out var next))
        {
            using var host = new RunHost(new EmptyStorage());
            var replay = host.Game.GameStorage.Format.Deserialize<DungeonReplayData>(host.Game.GameStorage.Format.Serialize(next.Replay)).With(host.Game.Masters);
            host.Replay(new ReplayManager(0, ReplayBuffer.From(replay), secondary: null, bossDeathReplayBuffer: null, isRestoreFromInterruption: false));
            host.StepUntil(() => host.Run.IsCompleted);
            host.Run.GetAwaiter().GetResult();
            RequireSame(next.End, Moment.Of(host.System), next.Kind, replay);
        }
    }

    /// <summary>The turn in which a boss dies is saved.</summary>
    private void NoteBosses(DungeonInterruptionData run, MasterRepository masters)
    {
        var isLastFloor = run.FloorNumber == masters.GetDungeon(run.DungeonId)!.FloorCount;
        var bosses = isLastFloor ? run.EnemyInterruptionDataArray.Count(enemy => masters.GetEnemy(enemy.EnemyId)!.IsBoss) : 0;
        _bossDeath = !isLastFloor ? null : bosses < _bosses ? new Moment(run, masters) : _bossDeath;
        _bosses = bosses;
    }

    private void NoteEnd(DungeonResultData result, MainSystem run)
    {
        var end = run.ToInterruptionData();
        if ((result.FloorNumber, result.DungeonTurnCount, result.PlayerInterruptionData.Exp) != (end.FloorNumber, end.DungeonTurnCount, end.PlayerInterruptionData!.Exp))
        {
            throw new MonkeyException($"The result is of floor {result.FloorNumber} and turn {result.DungeonTurnCount}, unlike its run.");
        }

        // The replay of a victory ends with the boss's death.
        var replay = result.DungeonReplayData;
        var isCutShort = !replay.HistoryData.ActHistoryData.SequenceEqual(run.ReplayManager.CreateReplayData(DungeonResultType.GiveUp).HistoryData.ActHistoryData);
        var moment = result.ResultType == DungeonResultType.GameClear && isCutShort && _bossDeath is not null ? _bossDeath : new Moment(end, run.Masters);
        var start = new Moment(replay.InterruptionData, run.Masters).Name;
        _ends[start] = [.. _ends.GetValueOrDefault(start) ?? [], moment];
        _waiting.Enqueue((replay, moment, Tally.FinalReplays));
        _lastResult = result.Date;
        tally.CountRun(result);
    }

    private void RequireSame(Moment run, Moment replayed, string kind, DungeonReplayData? replay = null)
    {
        if (!replayed.IsSameAs(run))
        {
            var acts = replay is null ? [] : ReplayBuffer.ToPlayerActRecords(replay.HistoryData.ActHistoryData, replay.HistoryData.ItemSortedData);
            throw new MonkeyException($"""
                A replay ends otherwise than its run ({kind}; {run.Name}).
                The run: {run.Without(replayed)}
                The replay: {replayed.Without(run)}
                Its acts: {string.Join(", ", acts.Select(static act => $"{(act.ItemSorted ? "sort, " : "")}{act.Type} {act.Dir} {act.Arg1}"))}
                """);
        }

        tally.Count(kind);
    }
}
