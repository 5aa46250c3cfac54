/*
 * Sorts dungeons by mode; DungeonMaster has one Is… property for each member.
 */
namespace Pelvane.Gloamvale;

public enum DungeonType
{
    Normal,
    Tutorial,
    TimeAttack,
    Puzzle,
    BossRush,
}
