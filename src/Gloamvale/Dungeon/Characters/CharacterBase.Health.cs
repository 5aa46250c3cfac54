using PvCommon.Randoms;

namespace InGame;

public abstract partial class CharacterBase
{
    public ReactiveProperty<HpData> HpData { get; } = new(default);

    public IObservable<HpData> ObserveHpDataChanged => HpData;

    public int Hp => HpData.Value.Hp;

    public int MaxHp => HpData.Value.MaxHp;

    public bool IsFullHp => Hp == MaxHp;

    public virtual int MaxHpUpperLimit => int.MaxValue;

    public int Power { get; protected set; }

    public int MaxPower { get; protected set; }

    public ReactiveProperty<SatietyData> SatietyData { get; } = new(new SatietyData(100, 100));

    public IObservable<SatietyData> ObserveSatietyDataChanged => SatietyData;

    public int Satiety => SatietyData.Value.Satiety;

    public int MaxSatiety => SatietyData.Value.MaxSatiety;

    /// <summary>Only hunger hurts the invincible.</summary>
    public bool TakesNoDamage => IsStatus(StatusType.Invincible);

    public void HealHp(int heal) => SetHp(Math.Clamp(Hp + heal, 0, MaxHp));

    public void HalveHp() => SetHp(Math.Max(1, Hp / 2));

    public abstract void IncreaseMaxHp(int value);

    /// <summary>Takes over somebody else's hit points.</summary>
    public abstract void SwapHp(int toHp);

    public virtual void DamageHp(int damage, DamageCause cause, RandomBase random) => SetHp(Math.Max(0, Hp - damage));

    /// <summary>What poison costs in this turn, if it does.</summary>
    public int? CalcPoisonDamage() => _status.CalcPoisonDamage(MaxHp) is { } damage
        ? (int)((AdversityDamageFactor ?? 1) * damage)
        : null;

    /// <summary>What headgear adds to some kinds of damage.</summary>
    public virtual int CalcBonusDamage(CauseType causeType) => 0;

    /// <summary>Whether there was anything to recover.</summary>
    public bool RecoverPower()
    {
        var isWeak = Power < MaxPower;
        Power = MaxPower;
        return isWeak;
    }

    public void HealPower(int value) => Power = Math.Min(Power + Math.Max(0, value), MaxPower);

    public void DamagePower(int value) => Power = Utils.Clamp(Power - value, 1, MaxPower);

    public virtual void IncreaseMaxPower(int delta) => MaxPower += Math.Max(0, delta);

    public void IncreaseSatiety(int value) => SatietyData.Value = new SatietyData(Satiety + value, MaxSatiety);

    public void DecreaseSatiety(int value) => SatietyData.Value = new SatietyData(Satiety - Math.Max(0, value), MaxSatiety);

    public void IncreaseMaxSatiety(int delta) => SatietyData.Value = new SatietyData(Satiety, MaxSatiety + delta);

    /// <param name="exp">The experience gained.</param>
    /// <param name="incLevel">How many levels that brings.</param>
    /// <param name="expGauge">How far the next level is reached then, from 0 to 1.</param>
    /// <param name="attackBaseValue">The strength of the new level.</param>
    /// <param name="random">Decides how much healthier each level makes.</param>
    public virtual void ObtainExp(int exp, int incLevel, float expGauge, int attackBaseValue, RandomBase random)
    {
    }

    /// <summary>What becomes of experience by abilities and statuses.</summary>
    public int CalcExpMagnification(int exp)
    {
        var magnified = (GetAbilityProductValue(AbilityType.ExpUp, ToFactor) ?? 1) * (AdversityExpFactor ?? 1) * exp;
        if (ExpBonus > 0)
        {
            magnified += magnified * ExpBonus / 100;
        }

        return (int)MathF.Ceiling(magnified);
    }

    private protected static float ToFactor(int percent) => percent / 100f;

    private protected void SetHp(int hp) => HpData.Value = new HpData(hp, MaxHp);
}
