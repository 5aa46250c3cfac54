using PvCommon.Randoms;

namespace InGame;

public partial class Enemy
{
    private float HpPercent => Hp * 100f / MaxHp;

    public override void IncreaseMaxHp(int value) => HpData.Value = new HpData(Hp + value, MaxHp + value);

    /// <summary>Unlike the player, an enemy may get more than its maximum.</summary>
    public override void SwapHp(int toHp) => SetHp(Math.Max(1, toHp));

    public override void DamageHp(int damage, DamageCause cause, RandomBase random)
    {
        base.DamageHp(damage, cause, random);
        if (Hp > 0)
        {
            DoPassive(cause, random);
        }
    }

    /// <summary>Decides what the enemy does about the damage. The run lets it happen after the blow.</summary>
    private void DoPassive(DamageCause cause, RandomBase random)
    {
        ShowFuse();
        var isSealed = IsStatus(StatusType.Seal);
        PassiveAct = StrategyType switch
        {
            StrategyType.Division or StrategyType.DivisionByPhysicalDamage or StrategyType.SwordSlimeOriginal
                or StrategyType.SwordSlimeClone or StrategyType.DivisionByPhysicalDamageCrown
                when !isSealed && CanDivide(cause) && Utils.IsFire(StrategyValue1, random) => EnemyPassiveAct.Division,
            StrategyType.Blast => BurnDown(isSealed || cause.DisallowEnemyBlast),
            _ => EnemyPassiveAct.None,
        };

        if (isSealed)
        {
            ClearPassiveAct();
            return;
        }

        if (IsMetalKingSlime && random.Next(2) == 0)
        {
            PassiveAct = EnemyPassiveAct.Warp;
        }

        if (SkillId == SkillType.LevelDown && _expBonus > 0)
        {
            PassiveAct = EnemyPassiveAct.Warp;
        }
    }

    private static bool CanDivide(DamageCause cause) =>
        !cause.DisallowEnemyDivision
        && cause.Type is CauseType.PlayerDirectAttack or CauseType.PlayerArrowAttack or CauseType.PlayerItemThrowing
            or CauseType.EnemyDirectAttackReflection;

    private EnemyPassiveAct BurnDown(bool isDisallowed)
    {
        var isBurntDown = HpPercent <= StrategyValue2;
        if (isBurntDown && !isDisallowed)
        {
            return EnemyPassiveAct.Blast;
        }

        if (isBurntDown || HpPercent <= StrategyValue1)
        {
            ApplyStatus(StatusType.HalfSpeed);
        }

        return EnemyPassiveAct.None;
    }
}
