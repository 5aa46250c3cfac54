using InGame;
using Pelvane.Gloamvale;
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

    [Fact]
    public void EveryTestFloorHoldsWhatItIsNamedFor()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var masters = host.System.Masters;
        Dictionary<int, Func<EnemyMaster, bool>> wanted = new()
        {
            [-1] = enemy => enemy is { IsBoss: true, Type: EnemyType.Devil },
            [-2] = enemy => enemy is { IsBoss: true, Type: EnemyType.Dragon },
            [-4] = enemy => $"{enemy.StrategyId}" == "Blast",
            [-5] = enemy => enemy.SkillId == masters.GetEnemy(20)!.SkillId,
            [-8] = enemy => enemy is { IsBoss: true, Type: EnemyType.Slime },
            [-9] = enemy => enemy.IsBoss,
            [-11] = enemy => $"{enemy.StrategyId}" == "BreadPursuer",
            [-12] = enemy => enemy is { IsBoss: true, Type: EnemyType.Slime },
        };

        foreach (var (number, floor) in TestFloors.All.Append(new(-99, TestFloors.Default)))
        {
            host.System.Debug_MoveDebugFloor(number);
            host.StepUntil(() => host.System.GameState == GameState.WaitInput && host.System.FloorNumber == number);
            var result = DebugFloorCreator.CreateFloor(number, host.System.Player, null, host.System);
            Loc[] taken = [result.PlayerLoc, .. result.Enemies.SelectMany(enemy => enemy.Locs)];

            // What the tables lack is left out without a word.
            Assert.Equal(
                (number, floor.Enemies.Length + floor.Npcs.Length, floor.Items.Length, floor.Traps.Length),
                (number, result.Enemies.Length, result.FieldItems.Length, result.FieldTraps.Length));
            Assert.Distinct(taken);
            Assert.True(!wanted.TryGetValue(number, out var isMeant) || floor.Enemies.Any(enemy => isMeant(masters.GetEnemy(enemy.Id)!)), $"Floor {number}");
        }
    }
}
