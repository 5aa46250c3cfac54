using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class WorkbenchTests
{
    [Fact]
    public void TheWorkbenchGivesThingsAndLeadsToOtherFloors()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var sword = host.Game.Masters.Items.First(item => item.Type == ItemCategoryType.Weapon).Id;

        host.System.Debug_GiveItems(int.MaxValue, sword);
        Assert.Equal(sword, host.System.Player.Items[^1].MasterId);

        host.System.Debug_MoveNextFloor();
        host.StepUntil(() => host.System is { GameState: GameState.WaitInput, FloorNumber: 2 });
        host.System.Debug_MoveDebugFloor(-3);
        host.StepUntil(() => host.System is { GameState: GameState.WaitInput, FloorNumber: -3 });
    }
}
