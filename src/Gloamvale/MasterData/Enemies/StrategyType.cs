using static Pelvane.Gloamvale.ParameterType;

namespace Pelvane.Gloamvale;

/// <summary>The way an enemy decides what to do, with its parameters in the order of the strategy values.</summary>
public enum StrategyType
{
    Normal,
    [Takes(Cells)] ArrowAttack, // the range
    Runaway,
    MoveRandom,
    RunawayDoubleSpeed,
    Sleep,
    [Takes(Percent, Percent, Choice)] Blast, // percent of the hit points at which it slows down, and at which it explodes; 0 leaves the player 1 hit point, 1 half
    [Takes(Percent)] Division, // the chance
    DevilOrDevilDragon,
    Npc,
    [Takes(Percent, Nothing, EnemyMasterId, Percent, Repeating = 2)] DivisionByPhysicalDamage, // the chance; who splits off, and how likely
    Blocker,
    BossKnight,
    [Takes(Percent, EnemyMasterId, EnemyMasterId, Repeating = 1)] SwordSlimeOriginal, // the chance, who splits off, with whom it fuses
    [Takes(Percent, EnemyMasterId, EnemyMasterId, Repeating = 1)] SwordSlimeClone, // as for SwordSlimeOriginal
    NaiveRunaway,
    NormalButCannotDirectAttack,
    [Takes(Amount, Amount, Turns)] BreadPursuer, // bonus to attack, bonus to defence
    [Takes(Percent, Nothing, EnemyMasterId, Percent, Repeating = 2)] DivisionByPhysicalDamageCrown, // as for DivisionByPhysicalDamage
}
