using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class HomeTests : IDisposable
{
    private readonly TestGame _game = new(
        new GiftMaster[]
        {
            new() { Id = 1, Name = "Welcome", Items = [] },
            new() { Id = 2, Name = "Spring", Items = [], ExpiredDateInternal = DateTimeOffset.Now.AddDays(-1) },
            new() { Id = 3, Name = "Daily", Items = [new(800, 50)] },
        },
        new ItemMaster[] { new() { Id = 800, Name = "Gold", Type = ItemCategoryType.Gold } },
        new DramaMaster[] { new() { Id = (int)DramaCategory.Hint, Dramas = [new(5, "", []), new(6, "", []), new(7, "", [])] } },
        new DungeonMaster[] { new() { Id = 1, DungeonName = "Well", IsReviewRequest = true, CanAcquireTrophy = true } },
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0 },
            new GameSettingMasterGifts { Id = 6, OneTimeGiftMasterIds = [2, 1], DailyGiftMasterId = 3 },
            new GameSettingMasterOptionMenu { Id = 7, Items = [new OptionMenuOpening("Opening"), new OptionMenuCredit("Credits"), new OptionMenuEnding("Ending")] },
            new GameSettingMasterGallerySetting { Id = 8 },
        });

    private HomeModel Home => _game.Model.HomeModel;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AGiftIsOpenedOnceAndInTime()
    {
        Assert.Equal([1], Home.OneTimeGifts.Select(gift => gift.Id));
        Home.OpenOneTimeGift(1);
        _game.Restart();
        Assert.Empty(Home.OneTimeGifts);
    }

    [Fact]
    public void ThereIsOneDailyGiftForEachDayAlsoWithoutANetwork()
    {
        Assert.True(Home.TryGetDailyGift(out var gift, out _));
        Assert.Equal(3, gift?.Id);

        var (today, tomorrow) = (At(4, 23, 50), At(5, 0, 10));
        Assert.True(Home.IsDailyGiftDue(today));
        Home.OpenDailyGift(today);
        Home.OpenDailyGift(today.AddMinutes(5));
        Home.OpenDailyGift(today.AddDays(-1));
        Assert.False(Home.IsDailyGiftDue(today.AddMinutes(5)));
        Assert.True(Home.IsDailyGiftDue(tomorrow));

        // The gift was opened while the clock was ahead.
        Assert.True(Home.IsDailyGiftDue(today.AddDays(-2)));
        Assert.Equal(50, _game.Model.Repository.Gold.Item);

        static DateTimeOffset At(int day, int hour, int minute) => new(new DateTime(2026, 5, day, hour, minute, 0, DateTimeKind.Local));
    }

    [Fact]
    public void EveryHintComesOnceInEachRound()
    {
        for (var round = 0; round < 5; round++)
        {
            Assert.Equal([5, 6, 7], new[] { Home.NextHintDramaId(), Home.NextHintDramaId(), Home.NextHintDramaId() }.Order());
        }

        Assert.Null(Home.NextRancherDramaId());
    }

    [Fact]
    public void TheFirstClearBringsATrophyAndAQuestion()
    {
        var master = _game.Model.Masters.GetDungeon(1)!;
        Assert.False(Home.CanAcquireTrophy() || Home.IsShowReviewRequest(master));

        Clear();
        Assert.True(Home.CanAcquireTrophy() && Home.IsShowReviewRequest(master));
        Home.SetAcquireTrophy();
        Clear();
        Assert.False(Home.CanAcquireTrophy() || Home.IsShowReviewRequest(master));

        void Clear() => _game.Model.DungeonModel.AddAdventureResult(DungeonResultType.GameClear, new() { DungeonMasterId = 1, ResultContent = "" });
    }

    [Fact]
    public void StoryScenesCanBeSeenAgainOnceSeen()
    {
        Assert.Equal(["Credits"], Titles());
        _game.Model.DungeonModel.SetOpeningRead();
        Assert.Equal(["Opening", "Credits"], Titles());

        IEnumerable<string> Titles() => [.. Home.GetOptionMenuItems().Select(item => item.Title)];
    }
}
