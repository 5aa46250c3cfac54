using InGame;
using InGame.FloorBuilder;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class LargeMonsterTests
{
    [Fact]
    public void OnEveryFloorAllCellsOfALargeMonsterAreFreeGround()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        var (masters, getter) = (host.Game.Masters, host.System.MasterGetter);
        var floors =
            from master in masters.Dungeons
            from number in Enumerable.Range(1, master.FloorCount)
            where Enumerable.Range(0, 3).Any(seed => Build(master, number, seed).Enemies.Any(enemy => enemy.IsQuad))
            select (Master: master, Number: number);
        var built = 0;
        foreach (var (master, number) in floors)
        {
            for (var seed = 0; seed < 200; seed++, built++)
            {
                var result = Build(master, number, seed);
                Loc[] large = [.. result.Enemies.Where(enemy => enemy.IsQuad).SelectMany(enemy => enemy.Locs)];
                Loc[] taken = [result.PlayerLoc, .. result.Enemies.SelectMany(enemy => enemy.Locs)];
                Assert.True(
                    large.Length > 0 && large.All(result.Floor.IsRoomCell) && taken.Distinct().Count() == taken.Length,
                    $"Dungeon {master.Id}, floor {number}, seed {seed}: {string.Join(" ", large)}");
            }
        }

        Assert.NotEqual(0, built);

        FloorBuildResult Build(DungeonMaster master, int number, int seed)
        {
            var dungeon = new Dungeon(master, masters.Characters.First(), masters.Items, masters.Aliass.First(), 1, seed, null, null, null, isStartFromCheckpoint: false);
            dungeon.SetFloorNumber(number);
            return new FloorBuilder(dungeon, new PopupEnemyManager(getter.CollectFloorEnemyMasters(dungeon.FloorId), 1), getter).Build(host.System.Player);
        }
    }

    [Fact]
    public void TheKingPushesAnInvincibleHeroAway()
    {
        using var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId: 2, seed: 1);
        var sys = host.System;
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        var row = sys.Floor.CollectRoomCellLocs().First(loc => Enumerable.Range(0, 4).All(col => (loc + new Loc(0, col)).Quad().All(sys.Floor.IsRoomCell)));
        Array.ForEach([.. sys.GetEnemies()], enemy => sys.RemoveEnemy(enemy, DeathCauseType.System));
        sys.Player.UpdateLoc(row + new Loc(0, 2));
        sys.Player.ForceApplyStatus(StatusType.Invincible, 20);
        sys.CreateEnemy(host.Game.Masters.Enemys.First(enemy => enemy.SkillId == SkillType.KingSlimeSkill), row, Dir.E, isActImmediately: false);

        for (var turn = 0; turn < 10 && sys.Player.Loc == row + new Loc(0, 2); turn++)
        {
            sys.ExecutePlayerStay();
            host.StepUntil(() => sys.GameState == GameState.WaitInput);
        }

        Assert.NotEqual(row + new Loc(0, 2), sys.Player.Loc);
    }
}
