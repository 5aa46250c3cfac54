/*
 * Tests the A* path finder on GridMap, for its paths, the questions it puts to the map, its
 * progress reports and its allocations. The main test runs it on random maps beside
 * PlainPathFinder and demands the same path and the same sequence of questions. Finders are reused
 * between searches in several tests, so marks left over from an earlier search would show up as
 * wrong results.
 */
using PvCommon.Graphs;

namespace PvCommon.Tests.Base.Graphs;

public class AStarPathFinderTests
{
    /// <summary>
    /// A path holds both ends, the goal first. From (0, 0) to (3, 2) it takes three steps with
    /// diagonals and five without. Where start and goal are the same cell there is no path.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 1, 3, 1, "(3, 1) (2, 1) (1, 1) (0, 1)")]
    [InlineData(true, 0, 0, 3, 2, "(3, 2) (2, 2) (1, 1) (0, 0)")]
    [InlineData(false, 0, 0, 3, 2, "(3, 2) (2, 2) (2, 1) (1, 1) (1, 0) (0, 0)")]
    [InlineData(true, 0, 0, 1, 1, "(1, 1) (0, 0)")]
    [InlineData(true, 2, 1, 2, 1, null)]
    public void PathsLeadFromTheGoalBackToTheStart(bool diagonal, int x, int y, int goalX, int goalY, string? expected)
    {
        var path = new AStarPathFinder(100, diagonal, 100).GetReversalPath(new(x, y), new(goalX, goalY), new GridMap(6, 3));
        Assert.Equal(expected, path == null ? null : string.Join(" ", path));
    }

    [Fact]
    public void PathsAndQuestionsEqualThoseOfThePlainSearchOnRandomMaps()
    {
        var random = new Random(1);
        // One finder serves the even turns and one the odd, so each has to come clean out of a
        // thousand searches.
        AStarPathFinder[] finders = [new(100, false, 0), new(100, true, 100)];
        var found = 0;

        for (var i = 0; i < 2000; i++)
        {
            var map = GridMap.CreateRandom(random);
            var (start, goal) = (map.PickCell(random), map.PickCell(random));
            var diagonal = i % 2 == 1;

            map.Questions = [];
            var path = finders[i % 2].GetReversalPath(start, goal, map);
            // The list is kept before the property gets a new one for the plain search.
            var questions = map.Questions;

            map.Questions = [];
            Assert.Equal(PlainPathFinder.Find(start, goal, map, 100, diagonal), path);
            Assert.Equal(map.Questions, questions);
            found += path == null ? 0 : 1;
        }

        // Guards the test itself: if nearly every map or nearly none had a path, the comparison
        // would say little.
        Assert.InRange(found, 500, 1500);
    }

    [Fact]
    public void ASearchAllocatesNothingButItsPath()
    {
        var map = new GridMap(30, 30);
        var walled = new GridMap(30, 30);
        // These are the three neighbours of the goal, which close it off, so the search ends
        // without a path to allocate.
        walled.Walls.UnionWith([new(28, 28), new(28, 29), new(29, 28)]);
        var finder = new AStarPathFinder(100, true, 100);
        var goal = new Position(29, 29);
        // Both searches run once beforehand so that the finder's storage has its size before
        // anything is measured.
        finder.GetReversalPath(default, goal, walled);
        finder.GetReversalPath(default, goal, map);

        Assert.Equal(0, MeasureAllocation(() => finder.GetReversalPath(default, goal, walled)));
        // From (0, 0) to (29, 29) there are 29 diagonal steps, hence 30 cells.
        Assert.Equal(
            MeasureAllocation(() => new Position[30]),
            MeasureAllocation(() => finder.GetReversalPath(default, goal, map)));
    }

    [Fact]
    public void AMapThatFailsLeavesNoMarksBehind()
    {
        var finder = new AStarPathFinder(100, true, 100);
        var map = new GridMap(6, 3);
        // The exception comes from the progress callback, when the first trial has already marked
        // the neighbours of (0, 1).
        Assert.Throws<TimeoutException>(
            () => finder.GetReversalPath(new(0, 1), new(5, 1), map, _ => throw new TimeoutException()));

        // The same start is used again; leftover marks would block the first step. Three steps
        // make four cells.
        Assert.Equal(4, finder.GetReversalPath(new(0, 1), new(3, 1), map)?.Length);
    }

    [Fact]
    public void ProgressIsToldAfterEachTrial()
    {
        var told = new List<string>();
        // The first trial opens (1, 0). The second reaches the goal, and is reported too.
        new AStarPathFinder(100, false, 0).GetReversalPath(new(0, 0), new(2, 0), new GridMap(3, 1), x =>
            told.Add($"{x.NumTrial}: {x.PrimaryPosition}, closed {x.ClosedNodeCount}, opened {x.OpenedNodePositions[new(2, 0)]}"));

        Assert.Equal(["0: (0, 0), closed 1, opened False", "1: (2, 0), closed 2, opened True"], told);
    }

    [Fact]
    public void WithoutTrialsTheMapIsNotAsked()
    {
        var map = new GridMap(6, 3) { Questions = [] };
        // The goal is next to the start, but no trial is allowed.
        Assert.Null(new AStarPathFinder(0, true, 0).GetReversalPath(default, new(1, 0), map));
        Assert.Empty(map.Questions);
    }

    private static long MeasureAllocation(Func<object?> action)
    {
        // The first run bears one-time costs such as compiling and growing storage; only the
        // second is counted.
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
