using System.Reflection;

namespace Gloamvale.Tests;

public class RecordFormatTests
{
    [Fact]
    public void RecordsAreStoredAsReviewed() => RecordFormats.AssertReviewed(Assembly.Load("Gloamvale"));
}
