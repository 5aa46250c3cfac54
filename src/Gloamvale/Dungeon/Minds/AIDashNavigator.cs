using PvCommon.Graphs;

namespace InGame;

#pragma warning disable CS9113 // The search reads these; it is being written.
/// <summary>Leads a dashing player through a room, to the nearest thing of interest ahead.</summary>
public sealed class AIDashNavigator(
    AStarPathFinder pathFinder,
    Player player,
    Func<Floor> getFloor,
    IReadOnlyList<FieldItemContentModel> items,
    IReadOnlyList<FieldTrap> traps,
    IReadOnlyList<Enemy> enemies)
{
    public bool IsNavigating => throw new NotImplementedException();

    /// <summary>The next step, or none when the dash is over.</summary>
    /// <param name="inputDir">What the player pressed when a dash starts; none while it goes on.</param>
    public AIDashResult? Navigate(Dir? inputDir) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();

    /// <param name="Dir">Where to step.</param>
    /// <param name="IsArrival">Whether the dash ends with this step.</param>
    public readonly record struct AIDashResult(Dir Dir, bool IsArrival);
}
