using InGame;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.App;

public sealed class WaitingResultTests
{
    [Fact]
    public void AResultWaitsOnWhenTheWindowIsClosedJustBeforeItIsShown()
    {
        using var folder = new DataFolder();
        using (var run = new RunHost(new LocalFolderStorage(folder.Path)))
        {
            run.Start(dungeonId: 3, seed: 1, floor: 5);
            run.StepUntil(() => run.System.GameState == GameState.WaitInput);
            run.StepOntoLastStairs();
        }

        using var host = new GameHost(folder.Path);
        host.SkipBeginning();
        host.PressStart();
        host.StepUntil(() => host.Scene.GroupNavigator.CurrentPage is DungeonPage { DataContext: not null });
        host.Dispose();

        Assert.True(host.Game.DungeonModel.DungeonResultStorage.Exists());
        Assert.Equal(0, host.Game.DungeonModel.GetTotalPlayCount(3));
    }
}
