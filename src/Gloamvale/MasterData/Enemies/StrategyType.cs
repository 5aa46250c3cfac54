namespace Pelvane.Gloamvale;

/// <summary>The way an enemy decides what to do, with its parameters in the order of the strategy values.</summary>
public enum StrategyType
{
    Normal,
    ArrowAttack, // range
    Runaway,
    MoveRandom,
    RunawayDoubleSpeed,
    Sleep,
    Blast, // percent of the hit points at which it slows down, and at which it explodes; 0 leaves the player 1 hit point, 1 half
    Division, // chance in percent
    DevilOrDevilDragon,
    Npc,
    DivisionByPhysicalDamage, // chance in percent, nothing, pairs of an enemy and its percentage
    Blocker,
    BossKnight,
    SwordSlimeOriginal, // chance in percent, enemy that splits off, enemies with which it fuses
    SwordSlimeClone, // as for SwordSlimeOriginal
    NaiveRunaway,
    NormalButCannotDirectAttack,
    BreadPursuer, // bonus to attack, bonus to defence, turns
    DivisionByPhysicalDamageCrown, // as for DivisionByPhysicalDamage
}
