namespace Gloamvale.Content.Tests.Runs;

/// <summary>A handful of runs; the benchmarks play hundreds.</summary>
public sealed class BusyRunTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void NothingThatPlayersDoStopsARun(int seed) => Assert.Empty(BusyRun.Play(dungeonId: 2, seed, turns: 200));
}
