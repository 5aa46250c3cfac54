/*
 * Selects the situation in which EnemyMaster's skill may be used; some members also need
 * SkillConditionValue or the target's status. Values are implicit, so new members belong at the
 * end.
 */
namespace Pelvane.Gloamvale;

/// <summary>When an enemy may use its skill.</summary>
public enum SkillConditionType
{
    None,
    CanDirectAttack,
    Neighbor,
    NeighborOrSameRoom,
    StraightLine,
    Any,
    SameRoomInRange,
    ForSatanDragon,
    NeighborOrSameRoomInRange,
    CanDirectAttackAndTargetStatusIsInvincible,
    CanDirectAttackAndTargetStatusIsDoubleSpeed,
    BreadPursuerAndTargetStatusIsInvincible,
    BreadPursuerAndTargetStatusIsDoubleSpeed,
}
