using InGame;

namespace Gloamvale.Content.Tests.Runs;

public sealed class RunTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>The same seed and the same choices give the same run: watched again, and left and taken up three times on the way.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(2, 3)]
    [InlineData(2, 4)]
    public void ARunComesOutTheSameAgain(int dungeonId, int seed)
    {
        Outcome outcome;
        using (var host = new RunHost(_folder))
        {
            host.Start(dungeonId, seed);
            host.Play(seed);
            outcome = Outcome.Of(host.System);
            Assert.False(host.Interruptions.Exists());
        }

        using (var host = new RunHost(_folder))
        {
            host.Results.Resume();
            host.Replay(host.Results.CreateReplayManager(5));
            host.StepUntil(() => host.Run.IsCompleted);
            Assert.Equal(outcome, Outcome.Of(host.System));
        }

        Assert.Equal(outcome, PlayWithBreaks(dungeonId, seed));
    }

    public void Dispose() => Directory.Delete(_folder, true);

    private Outcome PlayWithBreaks(int dungeonId, int seed)
    {
        for (var breaks = 0; ; breaks++)
        {
            using var host = new RunHost(_folder);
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
}
