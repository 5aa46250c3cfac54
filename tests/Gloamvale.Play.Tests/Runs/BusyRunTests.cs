namespace Gloamvale.Play.Tests.Runs;

public sealed class BusyRunTests
{
    private const int DungeonId = 2;
    private const int Turns = 200;

    /// <summary>A handful of runs; the benchmarks play hundreds.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void ARunComesOutTheSameHoweverFastItIsShown(int seed)
    {
        var outcomes = Array.ConvertAll([true, false], isHasty =>
        {
            using var run = new BusyRun();
            var outcome = run.Play(DungeonId, seed, Turns, isHasty: isHasty);
            Assert.True(run.Failures.Count == 0, string.Join("\n", run.Failures));
            return outcome;
        });

        Assert.Equal(outcomes[0], outcomes[1]);
    }
}
