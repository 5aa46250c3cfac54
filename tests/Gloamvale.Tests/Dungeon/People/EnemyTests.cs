using GeneratedCommon.Serialization.Json;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.People;

public sealed class EnemyTests
{
    private readonly Cast _cast = new();

    /// <summary>Its 100 hit points fall to the given rest; the draws are the only ones taken.</summary>
    [Theory]
    [InlineData(StrategyType.Division, 60, CauseType.PlayerDirectAttack, false, EnemyPassiveAct.Division, 49u)]
    [InlineData(StrategyType.Division, 60, CauseType.PlayerDirectAttack, false, EnemyPassiveAct.None, 50u)]
    [InlineData(StrategyType.Division, 60, CauseType.Trap, false, EnemyPassiveAct.None)]
    [InlineData(StrategyType.Division, 60, CauseType.PlayerDirectAttack, true, EnemyPassiveAct.None)]
    [InlineData(StrategyType.Division, 0, CauseType.PlayerDirectAttack, false, EnemyPassiveAct.None)]
    [InlineData(StrategyType.Blast, 15, CauseType.Trap, false, EnemyPassiveAct.Blast)]
    [InlineData(StrategyType.Blast, 15, CauseType.Trap, true, EnemyPassiveAct.None, StatusType.HalfSpeed)]
    [InlineData(StrategyType.Blast, 40, CauseType.Trap, false, EnemyPassiveAct.None, StatusType.HalfSpeed)]
    [InlineData(StrategyType.Blast, 60, CauseType.Trap, false, EnemyPassiveAct.None)]
    public void PainMakesSomeDivideAndOthersExplode(
        StrategyType strategy, int rest, CauseType cause, bool isSealed, EnemyPassiveAct act, params object[] drawOrStatus)
    {
        var enemy = Cast.CreateEnemy(new EnemyMaster { Hp = 100, StrategyId = strategy, StrategyValue1 = 50, StrategyValue2 = 20 });
        if (isSealed)
        {
            enemy.ApplyStatus(StatusType.Seal);
        }

        var draws = new ScriptedRandom([.. drawOrStatus.OfType<uint>()]);
        enemy.DamageHp(100 - rest, new DamageCause(cause, 0), draws);
        Assert.Equal((act, 0), (enemy.PassiveAct, draws.Left));
        Assert.Equal(drawOrStatus.Contains(StatusType.HalfSpeed), enemy.IsStatus(StatusType.HalfSpeed));
    }

    [Theory]
    [InlineData(StrategyType.Normal, StatusType.None, 1, 1, 1)]
    [InlineData(StrategyType.Normal, StatusType.HalfSpeed, 0, 1, 0)]
    [InlineData(StrategyType.Normal, StatusType.DoubleSpeed, 2, 2, 2)]
    [InlineData(StrategyType.RunawayDoubleSpeed, StatusType.None, 2, 2, 2)]
    [InlineData(StrategyType.RunawayDoubleSpeed, StatusType.HalfSpeed, 1, 1, 1)]
    public void SpeedDecidesHowOftenAMonsterActs(StrategyType strategy, StatusType status, params int[] acts)
    {
        var enemy = Cast.CreateEnemy(new EnemyMaster { StrategyId = strategy });
        enemy.ApplyStatus(status);
        Assert.Equal(acts, acts.Select((_, turn) =>
        {
            enemy.OnTurnStart();
            var count = enemy.ActCount;
            enemy.OnTurnEnd(turn, isElapseTurn: true, new ScriptedRandom());
            return count;
        }).ToArray());
    }

    [Fact]
    public void EvasionLowersTheChanceToBeHit()
    {
        var hero = _cast.CreatePlayer(new Ability(AbilityType.EvasionUp, 1500));
        var goblin = Cast.CreateEnemy(new EnemyMaster { Atk = 3 });
        Assert.True(goblin.CalcHit(hero, new ScriptedRandom(7499)));
        Assert.False(goblin.CalcHit(hero, new ScriptedRandom(7500)));

        var fairy = NpcFactory.Create(0, "Fairy", new Loc(1, 1), new EnemyMaster { IsQuad = true, Exp = 5 }, Cast.Setting);
        Assert.True(fairy.CalcHit(hero, new ScriptedRandom()));
        Assert.Equal((0, false, "Fairy"), (fairy.Exp, fairy.IsQuad, fairy.Name));
    }

    [Fact]
    public void GiantsFaceOthersFromTheirNearestCell()
    {
        var giant = Cast.CreateEnemy(new EnemyMaster { IsQuad = true }); // on (5, 5) to (6, 6)
        var hero = _cast.CreatePlayer();
        foreach (var (loc, dir) in new[] { (new Loc(4, 6), Dir.N), (new Loc(6, 7), Dir.E), (new Loc(7, 4), Dir.SW) })
        {
            hero.UpdateLoc(loc);
            Assert.Equal((dir, dir.Opposite()), (giant.Toward(hero), hero.Toward(giant)));
            Assert.True(giant.IsNeighbor(loc));
        }

        Assert.Equal(12, giant.Neighbors().Length);
        Assert.Equal(2, giant.ChebyshevDistance(new Loc(8, 8)));
    }

    [Fact]
    public void ASuspendedThiefKeepsItsLoot()
    {
        var master = new EnemyMaster { Id = 7, Atk = 3, StrategyId = StrategyType.NaiveRunaway };
        var thief = Cast.CreateEnemy(master);
        var potion = Cast.CreateItem(ItemCategoryType.Potion, id: 500);
        thief.SetStolenItem(potion);
        thief.Follow(new Loc(2, 3));
        thief.IncreaseOffenseCorrection(4);
        thief.ChangeStrategy(StrategyType.Runaway);
        thief.ForceApplyStatus(StatusType.Confusion, 3);

        var saved = JsonSerializerFactory.Serialize(thief.ToInterruptionData());
        var data = JsonSerializerFactory.Deserialize<EnemyInterruptionData>(saved)!;
        var restored = EnemyFactory.Create(
            data, DungeonItemFactory.CreateFromInterruptionData(data.StolenItem!, potion.Master), master, Cast.Setting);
        restored.RestoreStatus(data.StatusData);

        Assert.Equal(saved, JsonSerializerFactory.Serialize(restored.ToInterruptionData()));
        Assert.Equal((7, new Loc(2, 3)), (restored.Offense, restored.FollowLoc));
        restored.UpdateLoc(new Loc(2, 3));
        Assert.False(restored.IsFollow);
    }
}
