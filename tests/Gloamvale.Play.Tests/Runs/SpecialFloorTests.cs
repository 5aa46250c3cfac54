using InGame;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class SpecialFloorTests
{
    [Fact]
    public void NobodyOnADrawnFloorStandsInRock()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var player = host.System.Player;
        player.HalveHp();

        foreach (var number in (int[])[-300, -200, -100, .. Enumerable.Range(-12, 13)])
        {
            var result = DebugFloorCreator.CreateFloor(number, player, null, host.System);
            Loc[] taken =
            [
                result.PlayerLoc,
                .. result.Enemies.SelectMany(enemy => enemy.Locs),
                .. result.FieldItems.Select(item => item.Loc),
                .. result.FieldTraps.Select(trap => trap.Loc),
            ];
            Assert.True(taken.All(result.Floor.IsNotWallCell), $"Floor {number}:\n{result.Floor.Map.MapData}");
        }

        Assert.True(player.IsFullHp);
        var ending = DebugFloorCreator.CreateFloor(-300, player, null, host.System);
        Assert.Equal(Enumerable.Range(1, 14), ending.Enemies.Select(enemy => enemy.Id));
    }
}
