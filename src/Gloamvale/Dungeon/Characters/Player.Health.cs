/*
 * Keeps hit points, satiety and power within their limits. When a turn elapses, OnTurnEnd calls
 * HealNaturally and then GetHungry, so healing comes before the harm of hunger.
 */
using PvCommon.Randoms;

namespace InGame;

public sealed partial class Player
{
    private readonly int _maxPowerUpperLimit;
    private readonly SatietyUpdater _satietyUpdater;
    private readonly ThresholdChecker _isAlertHp;
    private readonly ThresholdChecker _isAlertSatiety;
    private HpNaturalHealingUpdater _hpNaturalHealingUpdater;

    public override int MaxHpUpperLimit { get; }

    public bool IsAlertHp => _isAlertHp.EqualOrLessThan(Hp, MaxHp);

    public bool IsAlertSatiety => _isAlertSatiety.EqualOrLessThan(Satiety, MaxSatiety);

    /// <summary>Hunger hurts the invincible too.</summary>
    public override void DamageHp(int damage, DamageCause cause, RandomBase random)
    {
        var isUnhurt = TakesNoDamage && cause.Type != CauseType.Hunger;
        base.DamageHp(isUnhurt ? 0 : damage, cause, random);
        if (Hp < 1)
        {
            DeathReason = cause;
        }
    }

    /// <summary>
    /// Leaves at least 1 hit point, whereas UpdateHp may go down to 0.
    /// </summary>
    public override void SwapHp(int toHp) => SetHp(Math.Max(1, Math.Min(toHp, MaxHp)));

    public void UpdateHp(int hp) => SetHp(Math.Clamp(hp, 0, MaxHp));

    public override void IncreaseMaxHp(int value)
    {
        // With a maximum of 248, a limit of 250 and a value of 5, both the maximum and the present
        // hit points rise by 2.
        var increase = Math.Min(value, MaxHpUpperLimit - MaxHp);
        if (increase > 0)
        {
            SetMaxHp(Hp + increase, MaxHp + increase);
        }
    }

    public void DecreaseMaxHp(int value)
    {
        // Hit points fall only if they exceed the new maximum: losing 5 turns 30/50 into 30/45,
        // but 48/50 into 45/45.
        var maxHp = Math.Max(1, MaxHp - value);
        SetMaxHp(Math.Min(Hp, maxHp), maxHp);
    }

    public override void IncreaseMaxPower(int delta) => MaxPower = Math.Min(MaxPower + Math.Max(0, delta), _maxPowerUpperLimit);

    private void SetMaxHp(int hp, int maxHp)
    {
        HpData.Value = new HpData(hp, maxHp);
        _hpNaturalHealingUpdater.UpdateMaxHp(maxHp);
    }

    private void HealNaturally()
    {
        if (Satiety > 0 && Hp > 0)
        {
            UpdateHp(Hp + _hpNaturalHealingUpdater.NextTurn());
        }
    }

    private void GetHungry(RandomBase random)
    {
        if (HasAbility(AbilityType.MaintainSatiety))
        {
            return;
        }

        // Read before satiety drops, so the turn that brings it from 1 to 0 doesn't hurt yet; the
        // next one does.
        var isStarving = Satiety == 0;
        if (_satietyUpdater.Update(GetAbilityProductValue(AbilityType.SatietySpeedChange, ToFactor) ?? 1))
        {
            DecreaseSatiety(1);
        }

        if (isStarving)
        {
            DamageHp(1, new DamageCause(CauseType.Hunger, 0), random);
        }
    }
}
