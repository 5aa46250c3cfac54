namespace InGame;

/// <summary>What an explosion leaves of its victim.</summary>
public enum BlastDamageType
{
    Hp1 = 0,
    HpHalf = 1,
    Range = 2,
    Death = 3,
}
