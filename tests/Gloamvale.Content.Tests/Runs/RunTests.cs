using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Content.Tests.Runs;

public sealed class RunTests : IDisposable
{
    private static readonly Item[] Brought = [new Item(1, 100, 0, null, false), new Item(2, 400, 0, null, false)];

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);

    /// <summary>The same seed and the same choices give the same run: watched again, and left and taken up three times on the way.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(2, 3)]
    [InlineData(2, 4)]
    public void ARunComesOutTheSameAgain(int dungeonId, int seed)
    {
        Outcome outcome;
        using (var host = new RunHost(_files))
        {
            host.Start(dungeonId, seed);
            host.Play(seed);
            outcome = Outcome.Of(host.System);
            Assert.False(host.Interruptions.Exists());
        }

        using (var host = new RunHost(_files))
        {
            host.Results.Resume();
            host.Replay(host.Results.CreateReplayManager(5));
            host.StepUntil(() => host.Run.IsCompleted);
            Assert.Equal(outcome, Outcome.Of(host.System));
        }

        Assert.Equal(outcome, PlayWithBreaks(dungeonId, seed));
    }

    /// <summary>A program that dies after any change to its files leaves the run, its result or the things at home: never two of them, never none.</summary>
    [Fact]
    public void NoDeathOfTheProgramLosesOrDoublesAnything()
    {
        for (var changes = 0; ; changes++)
        {
            using (var host = new RunHost(_files))
            {
                host.Game.ItemModel.ResetBaggageItem(Brought);
            }

            var life = new MortalStorage.Life(changes);
            int floor;
            using (var host = new RunHost(new MortalStorage(_files, life)))
            {
                host.Start(dungeonId: 1, seed: 1);
                host.Play(1, () => life.IsOver);
                floor = host.System.FloorNumber;
            }

            using (var host = new RunHost(_files))
            {
                CheckRemains(host, floor, $"after {changes} changes");
            }

            if (!life.IsOver)
            {
                return;
            }

            _files.Delete("Game");
        }
    }

    public void Dispose() => _files.Delete();

    private Outcome PlayWithBreaks(int dungeonId, int seed)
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

            var turns = breaks < 3 ? 20 + 7 * seed : int.MaxValue;
            host.Play(seed, () => host.System.GameState == GameState.WaitInput && turns-- == 0);
            if (host.Run.IsCompleted)
            {
                return Outcome.Of(host.System);
            }

            host.System.QuitDungeon(isSaveInterruptionData: true);
        }
    }

    private static void CheckRemains(RunHost host, int floor, string when)
    {
        if (host.Results.Exists())
        {
            host.Results.Resume();
            Assert.True(host.Results.ResultData!.FloorNumber == floor, when);
            return;
        }

        if (!host.Interruptions.Exists())
        {
            Assert.True(Brought.Length == host.Game.ItemModel.BaggageItems.Items.Count(), when);
            return;
        }

        host.Continue();
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        Assert.True(host.System.FloorNumber >= floor - 1, when);
        Assert.True(Brought.Length == host.System.Player.Items.Count(item => item.Id <= Brought.Length), when);
        Assert.True(!host.Game.ItemModel.BaggageItems.Items.Any(), when);
    }
}
