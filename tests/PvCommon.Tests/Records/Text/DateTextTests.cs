using GeneratedCommon;
using GeneratedCommon.Text;

namespace PvCommon.Tests.Records.Text;

public sealed class DateTextTests
{
    [Theory]
    [InlineData("2024/01/05 09:03:07", "2024-01-05T00:03:07Z")]
    [InlineData("2024/1/5 9:3:7 +00:00", "2024-01-05T09:03:07Z")]
    [InlineData("2024/01/05 09:03:07 -05:30", "2024-01-05T14:33:07Z")]
    [InlineData("2024/01/05 09:03:07 +", "2024-01-05T00:03:07Z")]
    [InlineData("2024/01/05 09:03:07 Z", "2024-01-05T00:03:07Z")]
    [InlineData("0001/13/99 99:99:99", "1900-01-01T00:00:00Z")]
    [InlineData("", "1900-01-01T00:00:00Z")]
    public void ATextIsReadAtNineHoursAheadUnlessItSaysOtherwise(string text, string instant)
    {
        Assert.Equal(DateTimeOffset.Parse(instant), GeneratedCommon.DateTimeExtensions.DateTimeParse(text));
        var escaped = new Utf8String(text.Replace("/", "\\/", StringComparison.Ordinal));
        Assert.Equal(DateTimeOffset.Parse(instant), GeneratedCommon.DateTimeExtensions.DateTimeParse(escaped));
    }

    [Fact]
    public void AnInstantIsWrittenNineHoursAhead()
    {
        var instant = new DateTimeOffset(2024, 1, 4, 18, 30, 0, TimeSpan.FromHours(-5));
        Assert.Equal("2024/01/05 08:30:00", instant.DateTimeToString());
        Assert.Equal(instant, GeneratedCommon.DateTimeExtensions.DateTimeParse(instant.DateTimeToString()));
        Assert.Null(((DateTimeOffset?)null).DateTimeToString());
        Assert.Null(GeneratedCommon.DateTimeExtensions.DateTimeParse(null));
        Assert.Null(GeneratedCommon.DateTimeExtensions.DateTimeParse(default(Utf8String)));
    }

    [Fact]
    public void ADateOutsideTheCalendarFails() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => GeneratedCommon.DateTimeExtensions.DateTimeParse("2024/13/05 09:03:07"));
}
