using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using TaskNavigation.Behaviours;

namespace Gloamvale.Play.Tests.App;

public sealed class DataFolderTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public DataFolderTests()
    {
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<PageViewBase>();
        host.Game.ItemModel.AddGold(70);
    }

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void ASecondCopySaysSoInThePlayersLanguageAndWritesNothing()
    {
        using var first = new DataFolderLock(_folder.Path);
        File.WriteAllText(_folder["Game/ranking.dat.unfinished"], "The first copy is writing this.");

        AssertRefused("running already", locale: "ja_JP");
    }

    [Theory]
    [InlineData("Game")]
    [InlineData("SyncResult/SyncResult.dat1")]
    public void WhatCannotBeOpenedIsNamed(string name)
    {
        // Even who may do anything can't make a folder over a file, or read a file that another program holds.
        Directory.Delete(_folder["Game"], recursive: true);
        if (name != "Game")
        {
            Directory.CreateDirectory(_folder["Game"]);
        }

        using var obstacle = new FileStream(_folder[name], FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);

        AssertRefused(_folder[name]);
    }

    [Fact]
    public void ASaveThatFailsIsToldAndWrittenLater()
    {
        using (var host = new GameHost(_folder.Path) { ExpectsErrors = true })
        {
            var page = host.AwaitPage<PageViewBase>();
            var obstacle = Directory.CreateDirectory(_folder["SyncResult/SyncResult.dat1.unfinished"]);
            host.Game.ItemModel.AddGold(1);
            host.Game.ItemModel.AddGold(1);
            Acknowledge(host, _folder["SyncResult/SyncResult.dat1"]);

            Assert.Single(host.TakeErrors());
            Assert.Same(page, host.AwaitPage<PageViewBase>());
            obstacle.Delete();
        }

        using var next = new GameHost(_folder.Path);
        next.AwaitPage<PageViewBase>();
        Assert.Equal(72, next.Game.ItemModel.Gold.Item);
    }

    [Fact]
    public void WhatAKilledGameLeftHalfWrittenIsRemoved()
    {
        var leftover = _folder["Game/20260102030405-replaydata.dat.unfinished"];
        File.WriteAllText(leftover, "half");

        using var host = new GameHost(_folder.Path);
        host.AwaitPage<PageViewBase>();

        Assert.Equal((false, 70), (File.Exists(leftover), host.Game.ItemModel.Gold.Item));
    }

    private static void Acknowledge(GameHost host, string words)
    {
        host.StepUntil(() => host.Player.Texts.Any(text => text.Contains(words)));
        host.Await(TermDefinition.Common.Close);
        host.Player.Click(TermDefinition.Common.Close);
    }

    private void AssertRefused(string reason, string locale = "en_US")
    {
        var before = ListFiles();
        using (var host = new GameHost(_folder.Path, locale: locale))
        {
            Acknowledge(host, reason);
            host.StepUntil(() => host.Loop.World.IsQuitting);
        }

        Assert.Equal(before, ListFiles());
    }

    private (string, DateTime)[] ListFiles() =>
        [.. Directory.GetFiles(_folder.Path, "*", SearchOption.AllDirectories).Order().Select(static file => (file, File.GetLastWriteTimeUtc(file)))];
}
