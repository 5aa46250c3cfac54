namespace Pelvane.Gloamvale;

/// <summary>The way an enemy decides what to do.</summary>
public enum StrategyType
{
    Normal,
    ArrowAttack,
    Runaway,
    MoveRandom,
    RunawayDoubleSpeed,
    Sleep,
    Blast,
    Division,
    DevilOrDevilDragon,
    Npc,
    DivisionByPhysicalDamage,
    Blocker,
    BossKnight,
    SwordSlimeOriginal,
    SwordSlimeClone,
    NaiveRunaway,
    NormalButCannotDirectAttack,
    BreadPursuer,
    DivisionByPhysicalDamageCrown,
}
