using PvCommon.Randoms;

namespace InGame;

/// <summary>Turns attack and defence into hit points. Each result takes one draw, and is at least 1.</summary>
public static class DamageCalculator
{
    private const float DefenseBase = 0.938f;
    private const float OffenseUpFactor = 1.3f;
    private const float DefenseUpFactor = 0.7f;
    private const int CriticalDefenseDivisor = 5;
    private const int BasePower = 6;

    /// <summary>What the statuses of both sides make of damage.</summary>
    public static float CalcDamageFactor(CharacterBase actor, CharacterBase target) =>
        (actor.IsStatus(StatusType.OffenseUp) ? OffenseUpFactor : 1) * (target.IsStatus(StatusType.DefenseUp) ? DefenseUpFactor : 1);

    public static float CalcPlayerDirectAttackOffense(Player player) => CalcPlayerOffense(player, player.Offense);

    public static float CalcPlayerLongDistanceOffense(Player player, int arrowStrength) =>
        Math.Max(0, (float)(arrowStrength + player.BonusArrowOffense) * 0.9f + player.AttackBaseValue);

    /// <summary>Only weapons and shields hurt as what they are.</summary>
    public static float CalcPlayerEquipmentThrowOffense(Player player, DungeonItem equipItem)
    {
        var strength = equipItem.Strength + equipItem.Value + Math.Max(0, player.GetAbilitySumValueOrDefault(AbilityType.OffenseUp, 0));
        return CalcPlayerOffense(player, strength) * 1.1f;
    }

    public static int CalcDamage(float offense, float defense, float damageFactor, RandomBase random)
    {
        var damage = Math.Pow(DefenseBase, defense) * offense;
        var min = damage * Config.DamageMinCoefficient / 100;
        var max = Math.Max(min, damage * Config.DamageMaxCoefficient / 100);
        return Math.Max(1, (int)(random.Next((int)min, (int)max + 1) * damageFactor));
    }

    public static int CalcDamage(CharacterBase actor, CharacterBase target, bool isCritical, RandomBase random)
    {
        var offense = actor is Player player ? CalcPlayerDirectAttackOffense(player) : actor.Offense;
        var defense = isCritical ? (float)target.Defense / CriticalDefenseDivisor : target.Defense;
        return CalcDamage(offense, defense, CalcDamageFactor(actor, target), random);
    }

    /// <param name="player">Who strikes.</param>
    /// <param name="enemy">Who is hit.</param>
    /// <param name="isCritical">Whether the blow goes past most of the defence.</param>
    /// <param name="criticalDamageCoefficient">What a critical blow does in percent of another.</param>
    /// <param name="damageFactor">What the blow is made of besides.</param>
    /// <param name="random">The run's generator.</param>
    public static int CalcEnemyDamage(
        Player player, Enemy enemy, bool isCritical, int criticalDamageCoefficient, float damageFactor, RandomBase random)
    {
        var damage = AbilityFactor.EnemyKiller(player, CalcDamage(player, enemy, isCritical, random), enemy.Type) * damageFactor;
        return Math.Max(1, (int)(isCritical ? criticalDamageCoefficient / 100f * damage : damage));
    }

    public static int CalcEnemyArrowDamage(Player player, DungeonItem arrowItem, CharacterBase enemy, RandomBase random) =>
        CalcEnemyCrystalArrowDamage(player, arrowItem.Strength, enemy, random);

    public static int CalcEnemyCrystalArrowDamage(Player player, int arrowStrength, CharacterBase enemy, RandomBase random) =>
        CalcDamage(CalcPlayerLongDistanceOffense(player, arrowStrength), enemy.Defense, CalcDamageFactor(player, enemy), random);

    public static int CalcEnemyEquipItemHitDamage(Player player, DungeonItem equipItem, CharacterBase enemy, RandomBase random) =>
        CalcDamage(CalcPlayerEquipmentThrowOffense(player, equipItem), enemy.Defense, CalcDamageFactor(player, enemy), random);

    public static int CalcPlayerDamage(Enemy enemy, CharacterBase player, RandomBase random)
    {
        var damage = AbilityFactor.EnemyProtector(player, CalcDamage(enemy, player, isCritical: false, random), enemy.Type);
        return Math.Max(1, (int)((player.AdversityDamageFactor ?? 1) * damage));
    }

    public static int CalcEnemyDamageFromEnemy(Enemy enemy, CharacterBase targetEnemy, RandomBase random) =>
        CalcDamage(enemy, targetEnemy, isCritical: false, random);

    private static float CalcPlayerOffense(Player player, int strength)
    {
        var baseValue = player.AttackBaseValue;
        return Math.Max(0, (float)(baseValue * (strength + player.Power - BasePower)) * 0.07f + baseValue);
    }
}
