/*
 * Adds up what happens while monkeys play and turns it into a report. Count raises a named
 * counter, and CountRun also files a finished run under its dungeon with hero, floor and end. The
 * indexer, Hours and ToString read these collections back, while Visited is left to callers to
 * fill. Sorted collections with ordinal comparison give the report the same order in any culture.
 */
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>What monkeys have been through.</summary>
internal sealed class Tally
{
    public const string Frames = "frames";
    public const string RandomGestures = "random gestures";
    public const string Closings = "orderly ends";
    public const string KillsBetweenFrames = "kills between two frames";
    public const string KillsWhileSaving = "kills before a file's change";
    public const string Deals = "deals checked to the coin";
    public const string Restores = "returns to a backup";
    public const string Runs = "finished runs";
    public const string Continued = "runs continued after a defeat";
    public const string FinalReplays = "replays of finished runs compared";
    public const string SampledReplays = "replays of unfinished runs compared";
    public const string WatchedReplays = "replays watched and compared";

    private readonly SortedDictionary<string, long> _counts = new(StringComparer.Ordinal);
    private readonly SortedDictionary<int, List<(int Hero, int Floor, DungeonResultType End)>> _runs = [];

    /// <summary>The names of the pages and windows that were met.</summary>
    public SortedSet<string> Visited { get; } = new(StringComparer.Ordinal);

    /// <summary>
    /// The double in the divisor keeps fractions: at 60 steps a second, 108000 frames would give
    /// 0.5.
    /// </summary>
    public double Hours => this[Frames] / (Time.StepsPerSecond * 3600.0);

    /// <summary>
    /// A name that was never counted reads as 0 and isn't stored, so Count needs no first entry and
    /// the report lists no zeros.
    /// </summary>
    public long this[string name] => _counts.GetValueOrDefault(name);

    public void Count(string name) => _counts[name] = this[name] + 1;

    public void CountRun(DungeonResultData result)
    {
        Count(Runs);
        // A run that was continued three times still adds 1 here.
        if (result.PlayerInterruptionData.ContinueCount > 0)
        {
            Count(Continued);
        }

        // TryAdd keeps the list of a known dungeon. Since a run is added at once, no list stays
        // empty, and Max in ToString has something to work on.
        _runs.TryAdd(result.DungeonId, []);
        _runs[result.DungeonId].Add((result.PlayerCharacterMasterId, result.FloorNumber, result.ResultType));
    }

    public override string ToString() => string.Join('\n',
    [
        $"{Hours:0.0} hours of game time",
        .. _counts.Select(static count => $"{count.Value} {count.Key}"),
        .. _runs.Select(static dungeon => $"Dungeon {dungeon.Key}: down to floor {dungeon.Value.Max(static run => run.Floor)}; "
            + string.Join(", ", dungeon.Value.CountBy(static run => run.End).OrderBy(static end => end.Key).Select(static end => $"{end.Value} {end.Key}"))
            + $"; cleared by heroes {string.Join(' ', dungeon.Value.Where(static run => run.End == DungeonResultType.GameClear).Select(static run => run.Hero).Distinct().Order())}"),
        $"{Visited.Count} pages and windows: {string.Join(' ', Visited)}",
    ]);
}
