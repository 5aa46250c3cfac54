namespace InGame;

/// <summary>Heals a little in every turn.</summary>
public sealed class HpNaturalHealingUpdater
{
    private const int Magnification = 1000;

    private readonly int _hpNaturalHealingValue;
    private int _delta;

    /// <param name="maxHp">What is healed in full.</param>
    /// <param name="hpNaturalHealingValue">In how many turns.</param>
    /// <param name="initialHpFraction">The thousandths of a point that are healed already.</param>
    public HpNaturalHealingUpdater(int maxHp, int hpNaturalHealingValue, int initialHpFraction)
    {
        _hpNaturalHealingValue = hpNaturalHealingValue;
        HpFraction = initialHpFraction;
        UpdateMaxHp(maxHp);
    }

    public int HpFraction { get; private set; }

    public void UpdateMaxHp(int maxHp) => _delta = (int)((float)maxHp / _hpNaturalHealingValue * Magnification);

    /// <summary>The whole points healed in this turn.</summary>
    public int NextTurn()
    {
        (var healed, HpFraction) = Math.DivRem(HpFraction + _delta, Magnification);
        return healed;
    }
}
