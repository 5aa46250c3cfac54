using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.People;

public sealed class DamageTests : IDisposable
{
    private readonly Cast _cast = new();

    public void Dispose() => (Config.DamageMinCoefficient, Config.DamageMaxCoefficient) = (100, 100);

    [Theory]
    [InlineData(10, 0, 1, 0.0, 9)]
    [InlineData(10, 0, 1, 2.0, 11)]
    [InlineData(20, 10, 1, 0.0, 9)] // 0.938 to the power of 10 leaves 10.5
    [InlineData(20, 10, 0.05f, 0.0, 1)]
    public void DefenceWearsDamageDownAndChanceSpreadsIt(float offense, float defense, float factor, double draw, int damage)
    {
        (Config.DamageMinCoefficient, Config.DamageMaxCoefficient) = (90, 110);
        Assert.Equal(damage, DamageCalculator.CalcDamage(offense, defense, factor, new ScriptedRandom((uint)draw)));
    }

    [Fact]
    public void AHeroStrikesShootsAndThrowsByDifferentFormulas()
    {
        var hero = _cast.CreatePlayer();
        var sword = Cast.CreateItem(ItemCategoryType.Weapon, value: 1, strength: 2);
        hero.InitItems([sword]);
        Assert.Equal(5.7f, DamageCalculator.CalcPlayerDirectAttackOffense(hero), 0.001f);

        hero.EquipWeapon(sword);
        Assert.Equal(6.75f, DamageCalculator.CalcPlayerDirectAttackOffense(hero), 0.001f);
        Assert.Equal(6.75f * 1.1f, DamageCalculator.CalcPlayerEquipmentThrowOffense(hero, sword), 0.001f);
        Assert.Equal(9.5f, DamageCalculator.CalcPlayerLongDistanceOffense(hero, arrowStrength: 5), 0.001f);
    }

    [Fact]
    public void AbilitiesAgainstAFamilyMultiplyAndProtect()
    {
        var hero = _cast.CreatePlayer(
            new Ability(AbilityType.SlimeKiller, 150), new Ability(AbilityType.SlimeKiller, 200), new Ability(AbilityType.SlimeProtector, 120));
        var slime = Cast.CreateEnemy(new EnemyMaster { Type = EnemyType.Slime, Atk = 50 });
        var bat = Cast.CreateEnemy(new EnemyMaster { Type = EnemyType.Beast, Atk = 50 });

        // Without a sword, a blow is worth 5.
        Assert.Equal(15, DamageCalculator.CalcEnemyDamage(hero, slime, false, 200, 1, new ScriptedRandom(0)));
        Assert.Equal(5, DamageCalculator.CalcEnemyDamage(hero, bat, false, 200, 1, new ScriptedRandom(0)));
        Assert.Equal(10, DamageCalculator.CalcEnemyDamage(hero, bat, true, 200, 1, new ScriptedRandom(0)));

        Assert.Equal((40, 50), (Strike(slime), Strike(bat)));
        hero.ApplyStatus(StatusType.Adversity, new StatusParams([9, 150]));
        Assert.Equal((60, 75), (Strike(slime), Strike(bat)));

        int Strike(Enemy enemy) => DamageCalculator.CalcPlayerDamage(enemy, hero, new ScriptedRandom(0));
    }

    [Theory]
    [InlineData(DeathCauseType.Player, StatusType.None, true)]
    [InlineData(DeathCauseType.Trap, StatusType.None, false)]
    [InlineData(DeathCauseType.Trap, StatusType.EnemyCaptureSuccessRateUp, true)]
    [InlineData(DeathCauseType.System, StatusType.EnemyCaptureSuccessPromise, false)]
    public void WhoFallsToThePlayerMayJoinHim(DeathCauseType cause, StatusType status, bool isCapturable)
    {
        var enemy = Cast.CreateEnemy(new EnemyMaster());
        enemy.ApplyStatus(status);
        Assert.Equal(isCapturable, cause.IsCapturable(enemy));
    }
}
