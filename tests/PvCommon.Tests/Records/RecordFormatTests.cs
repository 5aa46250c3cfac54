using GeneratedCommon.Reflection;

namespace PvCommon.Tests.Records;

public class RecordFormatTests
{
    [Fact]
    public void Records_are_stored_as_reviewed() => RecordFormats.AssertReviewed(typeof(TypeRepository).Assembly);
}
