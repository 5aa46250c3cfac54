using InGame;

namespace Pelvane.Gloamvale;

public static class DungeonItemExtensions
{
    private const int MaxArrowCount = 99;

    /// <summary>Whether both are of one kind and fit into one bundle.</summary>
    public static bool CanAddArrow(this DungeonItem item, DungeonItem arrowItem) =>
        item.MasterId == arrowItem.MasterId && item.Value + arrowItem.Value <= MaxArrowCount;
}
