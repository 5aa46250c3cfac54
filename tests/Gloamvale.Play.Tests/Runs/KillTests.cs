using GeneratedCommon;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Actions that change two files, in a program that is killed between the two.</summary>
public sealed class KillTests : IDisposable
{
    private const int Gloamwell = 2;
    private const int Soup = 3;
    private const int MeatId = 1300;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);
    private Func<FileChange, bool> _isFatal = static _ => false;
    private bool _isKilled;

    public void Dispose() => _files.Delete();

    [Fact]
    public void TheReplayOfAResumedRunLacksNoAct()
    {
        using (var host = Begin(Gloamwell))
        {
            _isFatal = static change => change.Name.StartsWith("replay", StringComparison.Ordinal);
            host.Play(seed: 1, () => _isKilled);
        }

        Outcome played;
        using (var host = Resume())
        {
            played = Outcome.Of(host.System);
            host.Replay(new ReplayManager(0, ReplayBuffer.From(host.System.ReplayManager.CreateReplayData(DungeonResultType.GameOver)), null, null, false));
            host.StepUntil(() => host.Run.IsCompleted);
            Assert.NotEqual(1, played.Turn);
            Assert.Equal(played, Outcome.Of(host.System));
        }
    }

    [Theory]
    [InlineData(0, 5, 0)]
    [InlineData(2, 5, 0)]
    [InlineData(3, 3, 1)]
    [InlineData(99, 3, 1)]
    public void MeatIsPaidForIfAndOnlyIfItIsInTheBag(int changes, int medals, int meat)
    {
        using (var host = Begin(Gloamwell))
        {
            host.Game.ItemModel.AddMedal(5);
            host.Game.GameStorage.CatchUp();
            _isFatal = _ => changes-- == 0;
            Assert.True(PurchaseDialogModel.PurchaseWithMedal(host.Game.ProductModel, null, new PriceMedal { Value = 2 }));
            host.System.ObtainFromShop(new RewardItem(MeatId, 0).With(host.Game.Masters));
        }

        for (var start = 0; start < 2; start++)
        {
            using var host = Resume();
            Assert.Equal((medals, meat), (host.Game.ItemModel.Medal.Item, host.System.Player.Items.Count));
        }
    }

    [Theory]
    [InlineData(1, 5, 0)]
    [InlineData(2, 70, 0)]
    [InlineData(3, 70, 1)]
    public void ARestoreNeverBringsTheRankingWithoutTheProgress(int changes, int gold, int results)
    {
        using (var host = new RunHost(new GuardedStorage(_files, change => !(_isKilled = _isKilled || _isFatal(change)))))
        {
            host.Game.ItemModel.AddGold(5);
            host.Game.GameStorage.CatchUp();
            _isFatal = _ => changes-- == 0;
            var result = new AdventureResult { DungeonMasterId = Gloamwell, CharacterMasterId = 1, ResultContent = "" };
            host.Game.BackupModel.ResetFromBackup(new(new() { Gold = 70, DataVersionInternal = 1 }, new([new(Gloamwell, [result])]), null, null));
        }

        using var next = new RunHost(_files);
        Assert.Equal((gold, results), (next.Game.ItemModel.Gold.Item, next.Game.DungeonModel.RankingStorage.GetHistory().Count()));
    }

    [Fact]
    public void AVictoryIsRewardedThoughTheProgramEndsWhileTheHeroCheers()
    {
        using (var host = Begin(Soup, floor: 5))
        {
            host.StepOntoLastStairs();
        }

        using var next = new RunHost(_files);
        var gift = next.Game.DungeonModel.GetDungeonReward(1, Soup, 5)!;
        next.OpenPage();
        next.StepUntil(() => next.Run.IsCompleted);

        var prize = gift.Items.Single(static item => item.ItemMaster!.Type != ItemCategoryType.Gold);
        Assert.Single(next.Game.ItemModel.StorehouseItems.Items, item => item.ItemMasterId == prize.ItemMasterId);
    }

    /// <summary>After an error the player is led to the title, and from there to the result's file, without a new start.</summary>
    [Fact]
    public void AResultThatIsReadAgainIsKnownToBeHome()
    {
        using var host = Begin(Soup, floor: 5);
        host.StepOntoLastStairs();
        var page = new DungeonGroupModel(host.Game).GetDungeon();
        BringHome();
        host.Results.Resume();
        BringHome();

        Assert.Equal(1, host.Game.DungeonModel.GetAchievedCount(Soup));

        void BringHome() => page.SaveAdventureResult(MainSystem.GetDungeonResult(page.Masters, DungeonResultType.GameClear, host.Results, null), null);
    }

    private RunHost Begin(int dungeonId, int floor = 1)
    {
        var host = new RunHost(new GuardedStorage(_files, change => !(_isKilled = _isKilled || _isFatal(change))));
        host.Start(dungeonId, seed: 1, floor);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        host.Game.GameStorage.CatchUp();
        return host;
    }

    private RunHost Resume()
    {
        var host = new RunHost(_files);
        host.Continue();
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        return host;
    }
}
