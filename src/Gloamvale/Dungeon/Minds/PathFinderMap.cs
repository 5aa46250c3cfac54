using PvCommon.Graphs;
using static PvCommon.Graphs.AStarPathFinder;

namespace InGame;

/// <summary>Shows a floor to the path finder.</summary>
public sealed class PathFinderMap(Floor floor, Loc[]? obstacleLocations = null) : IMap
{
    public int Width => floor.Cols;

    public int Height => floor.Rows;

    public MoveTargetType CanMove(Position fromPos, Position toPos)
    {
        var to = Loc.FromGraphPosition(toPos);
        if (floor.CanAdvance(Loc.FromGraphPosition(fromPos), to, canMoveWater: false))
        {
            return obstacleLocations?.Contains(to) == true ? MoveTargetType.CanNotMove : MoveTargetType.CanMove;
        }

        // A corner may bar only this way to the cell.
        return floor.IsWallCell(to) || floor.IsWaterCell(to)
            ? MoveTargetType.CanNotMove
            : MoveTargetType.CanNotMoveFromThisPosition;
    }
}
