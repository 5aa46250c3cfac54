/*
 * Serves as the key of DungeonMaster.Achievement, with a bool for each goal.
 */
namespace Pelvane.Gloamvale;

public enum DungeonAchievementType
{
    Clear,
    SpecialClear,
    SpecialClearFromCheckpoint,
    TargetTimeCleared,
}
