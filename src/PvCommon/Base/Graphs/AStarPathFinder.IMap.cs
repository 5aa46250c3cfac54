namespace PvCommon.Graphs;

public sealed partial class AStarPathFinder
{
    public interface IMap
    {
        int Width { get; }

        int Height { get; }

        /// <summary>Also asked about cells outside the grid, again and again: answer those with <see cref="MoveTargetType.CanNotMove"/>.</summary>
        MoveTargetType CanMove(Position fromPos, Position toPos);
    }

    public enum MoveTargetType
    {
        CanMove = 0,

        /// <summary>The cell may still be entered from another one.</summary>
        CanNotMoveFromThisPosition = 1,

        CanNotMove = 2,
    }
}
