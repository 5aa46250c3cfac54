using PvCommon.Graphs;
using PvCommon.Randoms;

namespace InGame;

#pragma warning disable CS9113 // The logics read it; they are being written.
/// <summary>Decides what the monsters do.</summary>
public sealed partial class Strategy(AStarPathFinder pathFinder)
{
    /// <summary>
    /// One act for every monster that can still act, decided against the cell that the player will stand on. Sorts the
    /// monsters by their distance to it. The next call reuses the list.
    /// </summary>
    public IReadOnlyList<Act> Decide(
        List<Enemy> enemies,
        IReadOnlyList<FieldItemContentModel> fieldItems,
        Player player,
        Loc playerNextLoc,
        Floor floor,
        RandomBase random) => throw new NotImplementedException();
}
