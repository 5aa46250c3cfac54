/*
 * Compares the records in TypeRepository's assembly with the reviewed list.
 */
using GeneratedCommon.Reflection;

namespace PvCommon.Tests.Records;

public class RecordFormatTests
{
    [Fact]
    public void RecordsAreStoredAsReviewed() => RecordFormats.AssertReviewed(typeof(TypeRepository).Assembly);
}
