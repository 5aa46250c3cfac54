/*
 * Turns the lap seconds of a run into rows for a grid of one or two columns. The constructor does
 * all the work, and RowCount must be set before ContentModels, whose indexes are taken modulo it.
 */
namespace Pelvane.Gloamvale;

/// <summary>The times of all floors of a run.</summary>
public abstract class AdventureResultLapRecordDialogModelBase
{
    /// <summary>Up to this number, a second column has as many rows as the first.</summary>
    private const int MaxDisplayCount = 30;

    protected AdventureResultLapRecordDialogModelBase(AdventureResult adventureResult)
    {
        TotalTime = TimeSpan.FromSeconds(adventureResult.ElapsedSeconds);
        LapRecordsSeconds = adventureResult.LapRecordsSeconds ?? [];
        DungeonCleared = adventureResult.ResultType == DungeonResultType.GameClear;
        // The first value that is not positive ends the list: [60, 75, 0, 0] gives two laps.
        int[] laps = [.. LapRecordsSeconds.TakeWhile(static seconds => seconds > 0)];
        var count = laps.Length + (DungeonCleared ? 0 : 1);
        // 20 rows give 15 per column, and 41 give 21, rounded up so that two columns hold them
        // all.
        RowCount = count <= MaxDisplayCount ? MaxDisplayCount / 2 : (count + 1) / 2;
        // A run that wasn't cleared gets a last row for the floor it ended on, with the total
        // time.
        ContentModels =
        [
            .. laps.Select((seconds, i) => new AdventureResultLapRecordContentModel(i + 1, TimeSpan.FromSeconds(seconds), i % RowCount, Color.White)),
            .. DungeonCleared ? [] : new[]
            {
                new AdventureResultLapRecordContentModel(count, TotalTime, (count - 1) % RowCount, ColorConstants.NegativeColor.ToColor()),
            },
        ];
    }

    public int[] LapRecordsSeconds { get; }

    public TimeSpan TotalTime { get; }

    public bool DungeonCleared { get; }

    /// <summary>The rows of a column.</summary>
    public int RowCount { get; }

    public AdventureResultLapRecordContentModel[] ContentModels { get; }
}
