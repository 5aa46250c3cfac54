namespace Pelvane.Gloamvale;

/// <summary>What a number of a skill or a strategy means.</summary>
public enum ParameterType
{
    Nothing,
    Amount,
    Cells,
    Choice,
    Damage,
    EffectPicture,
    EnemyMasterId,
    HitPoints,
    Interval,
    ItemMasterId,
    Least,
    Most,
    Percent,
    Satiety,
    Turns,
}
