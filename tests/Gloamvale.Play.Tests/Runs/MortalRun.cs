using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A bot's run with things from home, in a program that dies on the way.</summary>
internal sealed class MortalRun(int dungeonId, int seed) : IDisposable
{
    private static readonly Item[] Brought = [new Item(1, 100, 0, null, false), new Item(2, 400, 0, null, false)];

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);
    private readonly HashSet<Outcome> _moments = [];

    /// <summary>Plays the run to its end and counts how often it changes its files.</summary>
    public int CountChanges()
    {
        var life = new MortalStorage.Life(int.MaxValue);
        Play(life, system => _moments.Add(Outcome.Of(system)));
        return life.Spent;
    }

    /// <summary>Starts the program again after it died, and tells what was lost or doubled, if anything.</summary>
    public string? FindLoss(int changes)
    {
        var floor = Play(new MortalStorage.Life(changes), static _ => { });
        using var host = new RunHost(_files);
        if (host.Results.Exists())
        {
            host.Results.Resume();
            return host.Results.ResultData!.FloorNumber == floor ? null : "The result is of another floor.";
        }

        if (!host.Interruptions.Exists())
        {
            return CountHome() == Brought.Length ? null : $"There is no run, and {CountHome()} things are at home.";
        }

        host.Continue();
        host.StepUntil(() => host.System.GameState == GameState.WaitInput || host.Run.IsCompleted);
        return
            host.Run.IsCompleted ? (host.Results.Exists() ? null : "The run ends without a result.") :
            CountHome() > 0 ? $"The run goes on, and {CountHome()} things are at home." :
            host.System.FloorNumber < floor - 1 ? $"The run goes on at floor {host.System.FloorNumber} instead of {floor}." :
            !_moments.Contains(Outcome.Of(host.System)) ? $"The run goes on from a moment that never was: {Outcome.Of(host.System)}." :
            null;

        int CountHome() => host.Game.ItemModel.BaggageItems.Items.Count();
    }

    public void Dispose() => _files.Delete();

    /// <summary>Plays until the run or the program ends, and gives the floor.</summary>
    private int Play(MortalStorage.Life life, Action<MainSystem> look)
    {
        _files.Delete("Game");
        using (var home = new RunHost(_files))
        {
            home.Game.ItemModel.ResetBaggageItem(Brought);
        }

        using var host = new RunHost(new MortalStorage(_files, life));
        host.Start(dungeonId, seed);
        host.Play(seed, () =>
        {
            if (host.System.GameState == GameState.WaitInput)
            {
                look(host.System);
            }

            return life.IsOver;
        });
        return host.System.FloorNumber;
    }
}
