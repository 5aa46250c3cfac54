using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Tests.Pages;

public sealed class LapRecordTests
{
    [Theory]
    [InlineData(DungeonResultType.GameClear, 12, 12, 15)]
    [InlineData(DungeonResultType.GameOver, 7, 8, 15)]
    [InlineData(DungeonResultType.GameOver, 0, 1, 15)]
    [InlineData(DungeonResultType.GameClear, 30, 30, 15)]
    [InlineData(DungeonResultType.GameOver, 30, 31, 16)]
    [InlineData(DungeonResultType.GameClear, 40, 40, 20)]
    public void AColumnHoldsHalfOfTheFloorsAndALostRunEndsInRed(DungeonResultType type, int laps, int rows, int rowCount)
    {
        // What follows the first floor without a time wasn't reached.
        var model = new AdventureResultLapRecordDialogModel(new AdventureResult
        {
            ResultType = type,
            ElapsedSeconds = 4000,
            LapRecordsSeconds = [.. Enumerable.Range(1, laps), 0, 20],
        });

        Assert.Equal((rows, rowCount), (model.ContentModels.Length, model.RowCount));
        Assert.Equal(Enumerable.Range(0, rows).Select(i => (i + 1, i % rowCount)), model.ContentModels.Select(static row => (row.FloorNumber, row.Index)));
        Assert.All(model.ContentModels.Take(laps), static row => Assert.Equal((Color.White, row.FloorNumber), (row.LapTimeColor, (int)row.RecordTime.TotalSeconds)));
        Assert.All(model.ContentModels.Skip(laps), static row => Assert.Equal((ColorConstants.NegativeColor.ToColor(), 4000), (row.LapTimeColor, (int)row.RecordTime.TotalSeconds)));
    }
}
