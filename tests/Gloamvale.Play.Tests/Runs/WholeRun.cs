using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A bot's run from its first turn to its end, which can be had again.</summary>
internal sealed class WholeRun(int dungeonId, int seed) : IDisposable
{
    private const int Breaks = 3;
    private const int ReplayTurns = 5;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);

    /// <summary>How far its replay goes: to the end, but of a victory over a boss only to his death.</summary>
    public Outcome? ReplayEnd { get; private set; }

    public Outcome Play()
    {
        using var host = new RunHost(_files);
        host.Start(dungeonId, seed);
        var isBossHere = false;
        Outcome? bossDeath = null;
        host.Play(seed, () =>
        {
            if (host.System.GameState == GameState.WaitInput)
            {
                var wasBossHere = isBossHere;
                isBossHere = host.System.ChooseEnemies(static enemy => enemy.IsBoss).Length > 0;
                bossDeath = wasBossHere && !isBossHere ? Outcome.Of(host.System) : bossDeath;
            }

            return false;
        });
        var outcome = Outcome.Of(host.System);
        ReplayEnd = host.Results.ResultData!.ResultType == DungeonResultType.GameClear ? bossDeath ?? outcome : outcome;
        return outcome;
    }

    /// <summary>Watches the run that was played last.</summary>
    /// <param name="change">What a newer version of the game has done to its monsters.</param>
    public Outcome Watch(Action<EnemyMaster>? change = null) => Watch(static results => results.CreateReplayManager(ReplayTurns), change);

    /// <summary>Watches how its replay would begin if the player had done something else.</summary>
    public Outcome Watch(PlayerActRecord record) => Watch(results => new ReplayManager(
        ReplayTurns,
        new ReplayBuffer(results.ResultData!.DungeonReplayData.InterruptionData, [record]),
        secondary: null,
        bossDeathReplayBuffer: null,
        isRestoreFromInterruption: false));

    /// <summary>Leaves the run some times and takes it up again.</summary>
    public Outcome PlayWithBreaks()
    {
        for (var breaks = 0; ; breaks++)
        {
            using var host = new RunHost(_files);
            if (breaks == 0)
            {
                host.Start(dungeonId, seed);
            }
            else
            {
                host.Continue();
            }

            var turns = breaks < Breaks ? 20 + 7 * seed : int.MaxValue;
            host.Play(seed, () => host.System.GameState == GameState.WaitInput && turns-- == 0);
            if (host.Run.IsCompleted)
            {
                return Outcome.Of(host.System);
            }

            host.System.QuitDungeon(isSaveInterruptionData: true);
        }
    }

    public void Dispose() => _files.Delete();

    private Outcome Watch(Func<DungeonResultManager, ReplayManager> createReplay, Action<EnemyMaster>? change = null)
    {
        using var host = new RunHost(_files);
        foreach (var enemy in host.Game.Masters.Enemys)
        {
            change?.Invoke(enemy);
        }

        host.Results.Resume();
        host.Replay(createReplay(host.Results));
        host.StepUntil(() => host.Run.IsCompleted);
        return Outcome.Of(host.System);
    }
}
