using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Development;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.Development;

public sealed class DevelopmentMenuTests : IDisposable
{
    private const string DeleteSave = "セーブデータ削除";
    private const string DeleteAll = "※全てのデータを削除し\n初期状態に戻す※";

    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void SwitchesOutlastTheProgramButAPlayerSeesNothingOfThem()
    {
        using (var host = Start())
        {
            Press(host, "Memory", "Build Number");
        }

        File.WriteAllText(_folder["Development/DebugInfo/IsFps.dat"], "perhaps");
        using (var host = Start())
        {
            host.Await(" " + BuildNumber.GetBuildNumber());
            Assert.Contains("F2", host.Player.Texts);
            Assert.Equal("False", File.ReadAllText(_folder["Development/DebugInfo/IsFps.dat"]));
        }

        using var player = new GameHost(_folder.Path);
        player.AwaitPage<StartupTitlePage>();
        player.Player.Press(Key.F2);
        player.Loop.Step(30);
        Assert.Null(player.Loop.World.Find<DebugInfoView>());
        Assert.False(player.Scene.DialogManager.IsShowing);
    }

    [Fact]
    public void TheLogKeepsItsLatestLinesAndAnotherMenuSwitchesItOff()
    {
        using var host = Start();
        Press(host, "Log", "閉じる");
        _ = Task.Run(() => Enumerable.Range(0, 100).ToList().ForEach(i => Log.Info($"line {i}.")));
        host.AwaitPart("line 99.");
        Assert.Contains(host.Player.Texts, text => text.Contains("line 98.") && !text.Contains("line 50."));

        host.Click("Clear");
        Press(host, "Log");
        Log.Info("line unheard");
        Press(host, "Log");
        Assert.DoesNotContain(host.Player.Texts, text => text.Contains("line "));
    }

    [Fact]
    public void TheFrameRateIsThatOfDrawingAndNothingBeforeTheFirstFrames()
    {
        var loop = new FrameLoop();
        var fps = new QuarnObject("Counter").AddComponent(new FramePerSecond(Time.Provider));
        Assert.Equal("", fps.GetFps());
        for (var i = 0; i < 4; i++)
        {
            loop.Step(3);
            loop.Draw(new DrawList());
        }

        Assert.Equal("<color=yellow>FPS:20</color>", fps.GetFps());
        Assert.Equal("", fps.GetFps());
    }

    [Fact]
    public void EveryEntryDoesWhatItSays()
    {
        using var host = Start();
        var (game, state) = (host.Game, host.Game.Repository);
        var gallery = game.GalleryModel;
        host.SkipBeginning();
        game.DungeonModel.SetEndingRead();
        game.HomeModel.SetAcquireTrophy();
        game.HomeModel.OpenDailyGift(game.TimeService.Now);
        game.ShopModel.WatchedAd(0);
        game.OptionModel.SaveClientConfig();
        game.Change(
            SyncDifference.Update(nameof(state.Gold), 0),
            SyncDifference.Update(nameof(state.ExpeditionTicket), 0),
            SyncDifference.Update(nameof(state.IsAchievedTimeAttack), true),
            SyncDifference.Update(nameof(state.ExpeditionCompleteInstantlyLog), new ExpeditionCompleteInstantlyLog(new DateTimeOffset(2026, 3, 5, 1, 0, 0, TimeSpan.FromHours(9)), 2)),
            SyncDifference.Add(nameof(state.OpenedOneTimeGiftIds), new Id(1)),
            SyncDifference.Add(nameof(state.OpenedDungeonRewardGiftIds), new Id(1)),
            SyncDifference.Add(nameof(state.ReadDramas), new ReadDrama()),
            SyncDifference.Add(nameof(state.ReadTips), new ReadTips()));
        game.GameStorage.Finish();
        var medals = state.Medal.Item;
        Press(host);
        host.AwaitPart("遠征即完了回数 : (2026/3/4) 2/");

        (string Label, bool Closes, Func<bool> IsDone)[] entries =
        [
            ("+10,000G", false, () => state.Gold.Item == 10000),
            ("-1,000G", false, () => state.Gold.Item == 9000),
            ("Ticket +1", false, () => state.ExpeditionTicket.Item == 1),
            ("Medal +1", false, () => state.Medal.Item == medals + 1),
            ("遠征即完回数クリア", false, () => state.ExpeditionCompleteInstantlyLog.Item is null),
            ("ドラマ既読リセット", false, () => !state.ReadDramas.Items.Any()),
            ("Tips既読リセット", false, () => !state.ReadTips.Items.Any()),
            ("ランキングリセット", false, () => !File.Exists(_folder["Game/ranking.dat"])),
            ("ゲーム設定削除", false, () => !File.Exists(_folder["Option/config.dat"])),
            ("オープニング再表示", false, () => game.DungeonModel is { IsOpeningRead: false, IsTutorialCleared: false }),
            ("エンディング未読化", false, () => !game.DungeonModel.IsEndingRead),
            ("広告視聴回数クリア", false, () => !game.ShopModel.GetAdViewers()[0]),
            ("タイムアタック未達成化", true, () => !game.DungeonModel.IsAchievedTimeAttack),
            ("図鑑全解放", true, () => gallery.GetGalleryCurrentCount() == game.Masters.Gallerys.Count() && gallery.GetTamedCount() == 0),
            ("図鑑全解放(クリスタル込)", true, () => gallery.GetGalleryCurrentCount() == gallery.GetGalleryTotalCount()),
            ("全テイム", true, () => gallery.GetTamedCount() >= gallery.GetCanTameCount()),
            ("全テイム開放", true, () => gallery.GetTamedCount() == 0),
            ("図鑑全閉鎖", true, () => gallery.GetGalleryCurrentCount() == 0),
            ("キャラ3解放", true, () => game.CharacterModel.IsUnlocked(3) && !game.CharacterModel.IsUnlocked(4)),
            ("ダンジョン全開放", true, () => game.Masters.Dungeons.All(dungeon =>
                game.DungeonModel.IsUnlocked(dungeon.Id) && game.DungeonModel.GetCompletedFloorNumber(dungeon.Id) == dungeon.FloorCount)),
            ("プレゼント未受取化", true, () => !state.OpenedOneTimeGiftIds.Items.Any() && game.HomeModel.TryGetDailyGift(out _, out _)),
            ("ダンジョン階層ボーナス\n未受取化", true, () => !state.OpenedDungeonRewardGiftIds.Items.Any()),
            ("トロフィー未獲得化", true, () => state.IsAcquiredTrophy.Item is false),
        ];
        foreach (var (label, closes, isDone) in entries)
        {
            Assert.False(isDone(), $"{label} has nothing to do.");
            Press(host, label);
            Assert.Equal((label, true, closes), (label, isDone(), !host.Scene.DialogManager.IsShowing));
        }
    }

    [Theory]
    [InlineData(DeleteSave, false)]
    [InlineData(DeleteAll, false)]
    [InlineData(DeleteAll, true)]
    public void WhatWasDeletedDoesNotComeBackWithTheEndOfTheProgram(string label, bool isInRun)
    {
        using (var host = Start())
        {
            GoOn(host, isInRun);
            host.Game.OptionModel.SaveClientConfig();
            Press(host, "+100G", label);
            Assert.True(host.Loop.World.IsQuitting);
        }

        string[] files = [.. Directory.GetFiles(_folder.Path, "*", SearchOption.AllDirectories).Select(path => Path.GetFileName(path))];
        Assert.DoesNotContain(files, file => file.StartsWith("SyncResult"));
        Assert.Equal(label == DeleteAll, files is [StorageFolderNames.LockFileName]);
        using var next = Start();
        Assert.False(next.Game.DungeonModel.IsTutorialCleared);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AForcedEndEmptiesTheWorldAndKeepsTheSave(bool isInRun)
    {
        using (var host = Start())
        {
            GoOn(host, isInRun);
            Press(host, "強制終了");
            Assert.Empty(host.Player.Texts);
            host.StepUntil(() => host.Loop.World.IsQuitting);
        }

        using var next = Start();
        Assert.True(next.Game.DungeonModel.IsTutorialCleared);
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    public void ASceneIsPlayedFromTheListWhichComesBackAfterIt(Device device)
    {
        using var host = new GameHost(_folder.Path, device, showsScenes: true, isDeveloping: true);
        host.AwaitPage<StartupTitlePage>();
        var category = host.Game.Masters.Dramas.First();
        var scene = $"{category.Dramas[0].Id}. {category.Dramas[0].Title}";
        var dramas = host.Scene.GetDataBagValue<DramaManager>()!;
        Press(host, "ドラマテスト");
        host.Hands.Use(host.Game.Masters.Characters.First().Name, Key.B, GamepadButtons.West);
        host.Await(host.Game.Masters.Characters.ElementAt(1).Name);
        host.Hands.Choose($"{category.Id}. {category.Title}");
        host.Hands.Choose(scene);
        Assert.True(dramas.IsPlaying);

        host.StepUntil(() =>
        {
            if (device == Device.Mouse)
            {
                host.Player.Click(default(System.Numerics.Vector2));
            }
            else
            {
                host.Player.Press(Key.C);
            }

            host.Loop.Step(30);
            return !dramas.IsPlaying;
        });

        host.Await(scene);
        host.Hands.Use(TermDefinition.Common.Back, Key.C, GamepadButtons.East);
        host.Hands.Close();
        host.StepUntil(() => !host.Scene.DialogManager.IsShowing);
    }

    [Fact]
    public void ATipIsShownFromTheList()
    {
        using var host = Start();
        var tips = host.Game.Masters.Tipss.ElementAt(1);
        Press(host, "Tipsテスト", $"{tips.Id}. {tips.Title}");
        host.Await(tips.Title);
        host.Loop.Step(Time.StepsPerSecond);
        host.Hands.Dismiss(host.Scene.DialogManager.CurrentDialog!);
        host.Loop.Step(30);
        host.Click(TermDefinition.Common.Close);
        Assert.False(host.Scene.DialogManager.IsShowing);
    }

    private static void GoOn(GameHost host, bool isInRun)
    {
        if (isInRun)
        {
            host.BeginRun();
        }
        else
        {
            host.SkipBeginning();
            host.GoTo<HomePage>(PageGroupNames.HomeKey);
        }
    }

    /// <summary>Opens the menu, unless it is open, and clicks.</summary>
    private static void Press(GameHost host, params string[] labels)
    {
        host.Player.Press(Key.F2);
        host.Click(labels);
    }

    private GameHost Start()
    {
        var host = new GameHost(_folder.Path, isDeveloping: true);
        host.AwaitPage<StartupTitlePage>();
        return host;
    }
}
