namespace PvCommon.Graphs;

public sealed partial class AStarPathFinder
{
    /// <summary>A search after one trial; the opened positions are valid during the callback only.</summary>
    public readonly record struct Progress(
        Position PrimaryPosition,
        IBitArray OpenedNodePositions,
        int ClosedNodeCount,
        int NumTrial);
}
