using PvCommon.Randoms;

namespace InGame;

public sealed partial class Player
{
    /// <summary>How often a level changes the maximum of hit points by 2, by 3 and so on, in percent.</summary>
    private static readonly int[] MaxHpChangeWeights = [10, 22, 35, 22, 10, 1];

    private readonly ReactiveProperty<float> _expGauge = new(0);
    private int _exp;

    public override int Exp => _exp;

    /// <summary>How far the next level is reached, from 0 to 1.</summary>
    public IObservable<float> ObserveExpGaugeChanged => _expGauge;

    /// <summary>The strength of the player's level.</summary>
    public int AttackBaseValue { get; set; }

    public override void ObtainExp(int exp, int incLevel, float expGauge, int attackBaseValue, RandomBase random)
    {
        _exp += exp;
        for (var i = 0; i < incLevel; i++)
        {
            LevelUp(random);
        }

        _expGauge.Value = expGauge;
        if (incLevel > 0)
        {
            AttackBaseValue = attackBaseValue;
        }
    }

    public void LevelUp(RandomBase random)
    {
        Level.Value++;
        IncreaseMaxHp(RandomChooseMaxHpIncreaseValueOnLevelChanged(random));
    }

    /// <summary>Gives what is missing for the next level.</summary>
    public void ForceLevelUp(PlayerExpTable expTable, RandomBase random)
    {
        var next = LevelValue + 1;
        ObtainExp(expTable.GetExpRequipedToLevel(next) - Exp, 1, 0, expTable.GetAttackBaseValue(next), random);
    }

    /// <summary>Takes the player just below the present level, and tells how much experience that cost.</summary>
    public int ForceLevelDown(PlayerExpTable expTable, RandomBase random)
    {
        if (LevelValue == 1)
        {
            return 0;
        }

        var old = Exp;
        _exp = expTable.GetExpRequipedToLevel(LevelValue) - 1;
        (_, _expGauge.Value, AttackBaseValue) = expTable.CalcExpInfo(Exp);
        DecreaseMaxHp(RandomChooseMaxHpIncreaseValueOnLevelChanged(random));
        Level.Value--;
        return old - Exp;
    }

    public int RandomChooseMaxHpIncreaseValueOnLevelChanged(RandomBase random) =>
        2 + GameUtils.ChooseWithProbability(MaxHpChangeWeights, random);
}
