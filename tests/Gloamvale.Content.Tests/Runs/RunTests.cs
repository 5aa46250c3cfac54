namespace Gloamvale.Content.Tests.Runs;

/// <summary>A few runs; the benchmarks play hundreds.</summary>
public sealed class RunTests
{
    /// <summary>The same seed and the same choices give the same run: watched again, and left and taken up on the way.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(2, 3)]
    [InlineData(2, 4)]
    public void ARunComesOutTheSameAgain(int dungeonId, int seed)
    {
        using var run = new WholeRun(dungeonId, seed);
        var outcome = run.Play();
        Assert.Equal(outcome, run.Watch());
        Assert.Equal(outcome, run.PlayWithBreaks());
    }

    /// <summary>A program that dies while a run begins or ends leaves the run, its result or the things at home: never two of them, never none.</summary>
    [Fact]
    public void NoDeathOfTheProgramLosesOrDoublesAnything()
    {
        using var run = new MortalRun(dungeonId: 1, seed: 1);
        var changes = run.CountChanges();
        Assert.All([.. Enumerable.Range(0, 10), .. Enumerable.Range(changes - 10, 11)], death => Assert.Null(run.FindLoss(death)));
    }
}
