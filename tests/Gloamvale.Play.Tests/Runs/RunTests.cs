using InGame;
using Pelvane.Gloamvale;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>A few runs; the benchmarks play hundreds.</summary>
public sealed class RunTests
{
    private const int Nothing = 9999;

    private static readonly PlayerActRecord[] ImpossibleActs =
    [
        new(PlayerActType.UseOwnItem, Dir.S, Nothing),
        new(PlayerActType.ThrowOwnItem2, Dir.S, Nothing),
        new(PlayerActType.ApplyOwnItemByOwnItem, Dir.S, Nothing, Nothing),
        new(PlayerActType.TakeFootItem, Dir.S),
        new(PlayerActType.FireTrapByFootCommand, Dir.S),
        new(PlayerActType.ShootArrow, Dir.S, Nothing, Nothing),
        new((PlayerActType)99, Dir.S),
    ];

    /// <summary>The same seed and the same choices give the same run: watched again, and left and taken up on the way.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(5, 2)]
    [InlineData(5, 3)]
    [InlineData(5, 4)]
    public void ARunComesOutTheSameAgain(int dungeonId, int seed)
    {
        using var run = new WholeRun(dungeonId, seed);
        var outcome = run.Play();
        Assert.Equal(run.ReplayEnd, run.Watch());
        Assert.Equal(outcome, run.PlayWithBreaks());
        Assert.Equal(run.ReplayEnd, run.Watch());
    }

    /// <summary>A program that dies while a run begins or ends leaves the run, its result or the things at home: never two of them, never none.</summary>
    [Fact]
    public void NoDeathOfTheProgramLosesOrDoublesAnything()
    {
        using var run = new MortalRun(dungeonId: 1, seed: 1);
        var changes = run.CountChanges();
        Assert.All([.. Enumerable.Range(0, 10), .. Enumerable.Range(changes - 10, 11)], death => Assert.Null(run.FindLoss(death)));
    }

    /// <summary>It neither waits for ever nor hands the game to the viewer.</summary>
    [Fact]
    public void AReplayThatNoLongerFitsTheTablesEndsWithAMessage()
    {
        using var run = new WholeRun(dungeonId: 1, seed: 1);
        run.Play();
        Assert.All(ImpossibleActs, act =>
        {
            AnsweringDialog.LastModel = null;
            run.Watch(act);
            Assert.Equal(TermDefinition.DungeonPage.ReplayMismatch, Assert.IsType<CommonDialogModel>(AnsweringDialog.LastModel).Description);
        });
    }

    /// <summary>Monsters that have changed since must not give a run another end. New names do no harm.</summary>
    [Fact]
    public void AReplayShowsNothingThatNeverHappened()
    {
        using var run = new WholeRun(dungeonId: 5, seed: 2);
        run.Play();

        AnsweringDialog.LastModel = null;
        Assert.Equal(run.ReplayEnd, run.Watch(static enemy => enemy.Name += "!"));
        Assert.IsNotType<CommonDialogModel>(AnsweringDialog.LastModel);

        Assert.NotEqual(run.ReplayEnd, run.Watch(static enemy => enemy.Atk += 3));
        Assert.Equal(TermDefinition.DungeonPage.ReplayMismatch, Assert.IsType<CommonDialogModel>(AnsweringDialog.LastModel).Description);
    }
}
