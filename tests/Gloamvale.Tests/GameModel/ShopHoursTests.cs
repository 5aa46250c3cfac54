using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class ShopHoursTests : IDisposable
{
    private readonly TestGame _game = new(
    [
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0 },
            new GameSettingMasterShop { Id = 9, TimeZones = [new(18, 6), new(6, 18)], MedalAcquisitionUpperLimit = 3, TotalMedalUpperLimit = 9 },
        },
    ]);

    private ShopModel Shop => _game.Model.ShopModel;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, 2, "01/01 18:00", "01/02 06:00")]
    [InlineData(1, 20, "01/02 18:00", "01/03 06:00")]
    [InlineData(1, 17, "01/02 06:00", "01/02 18:00")]
    [InlineData(1, 6, "01/02 06:00", "01/02 18:00")]
    public void ThePartOfTheDayMayRunPastMidnight(int day, int hour, string start, string next)
    {
        var now = At(day, hour);

        Assert.Equal(start, $"{Shop.GetAdViewersInfo(now)!.Start:MM/dd HH:mm}");
        Assert.Equal(next, $"{Shop.GetNextCampaignTime(now):MM/dd HH:mm}");
    }

    [Fact]
    public void MedalsComeBackTheNextDayThoughTheGameKeepsRunning()
    {
        Shop.WatchedAd(2, At(1, 7));
        Shop.WatchedAd(0, At(1, 8));
        Assert.Equal([true, false, true], Shop.GetAdViewersInfo(At(1, 9))!.IsViews);
        Assert.Equal([false, false, false], Shop.GetAdViewersInfo(At(2, 9))!.IsViews);
        Assert.Equal(2, Shop.Medal.Item);

        _game.Restart();
        Assert.Equal([true, true, false], Shop.GetAdViewersInfo(At(1, 9))!.IsViews);
    }

    [Fact]
    public void RestoredProgressBringsItsTakenMedals()
    {
        var unused = _game.Model.BackupModel.GetBackup();
        Assert.True(Shop.WatchedAd(0));
        var used = _game.Model.BackupModel.GetBackup();

        _game.Model.BackupModel.ResetFromBackup(unused);
        Assert.Equal([false, false, false], Shop.GetAdViewers());
        _game.Model.BackupModel.ResetFromBackup(used);
        Assert.Equal([true, false, false], Shop.GetAdViewers());
    }

    private static DateTimeOffset At(int day, int hour) => new(2026, 1, 1 + day, hour, 0, 0, TimeSpan.Zero);
}
