using System.Reflection;

namespace Gloamvale.Tests;

public class RecordFormatTests
{
    [Fact]
    public void Records_are_stored_as_reviewed() => RecordFormats.AssertReviewed(Assembly.Load("Gloamvale"));
}
