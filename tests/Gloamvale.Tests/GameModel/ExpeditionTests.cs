using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class ExpeditionTests : IDisposable
{
    private static readonly ExpeditionCharacter Wren = new(1, ExpeditionCharacterType.Player);
    private static readonly DateTimeOffset Today = new(2026, 5, 4, 12, 0, 0, DateTimeOffset.Now.Offset);

    private readonly TestGame _game = new(
        new ItemMaster[] { new() { Id = 400, Name = "Bread", Type = ItemCategoryType.Food }, new() { Id = 1200, Name = "Hat", Type = ItemCategoryType.Headgear } },
        new ExpeditionMaster[]
        {
            new() { Id = 1, Name = "Woods", RequiredTicketCountInternal = 3, Rewards = [new(400, 1)], JustOnceItemLotteryTable = new(10_000, [new(1200, 1)], 7) },
            new() { Id = 2, Name = "Snow", Rewards = [new(400, 1)], UnlockCondition = new UnlockConditionExpedition(1, 2) },
        },
        new DungeonMaster[] { new() { Id = 1, DungeonName = "Well", UnlockCondition = new UnlockConditionExpedition(1, 1) } },
        new CharacterMaster[] { new() { Id = 1, Name = "Wren" }, new() { Id = 2, Name = "Poppy", UnlockCondition = new UnlockConditionExpedition(1, 1) } },
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0 },
            new GameSettingMasterCheat { Id = 3, NetworkFailedCountLimit = 2 },
            new GameSettingMasterExpedition { Id = 4, CompleteInstantlyLimit = 2 },
        });

    private ExpeditionModel Expeditions => _game.Model.ExpeditionModel;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(2, 1, 0, 0)]
    [InlineData(5, 1, 3, 0)]
    [InlineData(0, 4, 0, 1)]
    [InlineData(1, 1, null, null)]
    public void BoughtTicketsGoFirst(int free, int bought, int? freeLeft, int? boughtLeft)
    {
        Expeditions.AddExpeditionTicket(free, bought);

        var expedition = Expeditions.StartExpedition(1, Wren);

        Assert.Equal(freeLeft is null, expedition is null);
        Assert.Equal((freeLeft ?? free, boughtLeft ?? bought), (Expeditions.FreeExpeditionTicket, Expeditions.PurchasedExpeditionTicket));
    }

    [Fact]
    public void WhatComesOnlyOnceComesFirstAndOpensNewWays()
    {
        var first = Finish(1)!;
        Assert.Equal((1200, 7), (first.Reward.ItemMasterId, first.DramaId));
        Assert.Empty(_game.Model.ItemModel.StorehouseItems.Items);
        Assert.True(_game.Model.CharacterModel.IsUnlocked(2));
        Assert.True(_game.Model.Repository.DungeonRecords.GetItem(new(1))!.Unlocked);
        Assert.False(Expeditions.IsUnlocked(2));

        _game.Restart();
        var second = Finish(1)!;
        Assert.Equal((400, null), (second.Reward.ItemMasterId, second.DramaId));
        Assert.Equal(400, Assert.Single(_game.Model.ItemModel.StorehouseItems.Items).ItemMasterId);
        Assert.True(Expeditions.IsUnlocked(2));
        Assert.Null(Expeditions.FinishExpedition());
    }

    [Fact]
    public void ExpeditionsEndAtOnceSoManyTimesADay()
    {
        Assert.NotNull(Finish(2, Today));
        Assert.NotNull(Finish(2, Today.AddHours(11)));
        Assert.Null(Finish(2, Today.AddHours(11)));
        Assert.NotNull(Expeditions.CurrentExpedition.Item);
        Assert.NotNull(Expeditions.FinishExpedition(Today.AddHours(13)));
        Assert.NotNull(Finish(2, Today.AddHours(13)));
        Assert.Null(Finish(2, Today.AddHours(13)));
    }

    [Fact]
    public void WithoutANetworkTheClockIsTrustedForAWhile()
    {
        Assert.Equal([true, true, null], Enumerable.Range(0, 3).Select(_ => Expeditions.ConfirmTime()));
        Assert.Equal(2, Expeditions.GetCompleteInstantlyRemainingCount());
    }

    [Fact]
    public void WhoeverLeftWhileTheClockWasAheadIsBackInTime()
    {
        Expeditions.StartExpedition(2, Wren)!.StartDateTime = DateTimeOffset.UtcNow.AddYears(1);
        _game.Model.SaveSyncResult();
        _game.Restart();

        Assert.InRange(Expeditions.CurrentExpedition.Item!.RemainingTime, TimeSpan.FromMinutes(-1), TimeSpan.Zero);
    }

    [Fact]
    public void NoTicketIsTakenWhileSomebodyIsAway()
    {
        Expeditions.AddExpeditionTicket(9, null);
        Expeditions.StartExpedition(2, Wren);
        var before = _game.State;

        Assert.Null(Expeditions.StartExpedition(2, Wren));
        Assert.Equal(before, _game.State);
    }

    private ExpeditionResult? Finish(int id, DateTimeOffset? date = null)
    {
        Expeditions.AddExpeditionTicket(3, null);
        Expeditions.StartExpedition(id, Wren);
        return Expeditions.FinishExpedition(date);
    }
}
