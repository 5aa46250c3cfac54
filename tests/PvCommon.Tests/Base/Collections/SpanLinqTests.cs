using PvCommon.Spans;

namespace PvCommon.Tests.Base.Collections;

public class SpanLinqTests
{
    [Fact]
    public void SumsWrapAndSearchesStopAtTheFirstMatch()
    {
        Span<int> numbers = [int.MaxValue, 1];
        Assert.Equal(-1_073_741_824, numbers.Average());
        Assert.Equal(1, numbers.First((x, limit) => x < limit, 5));
        Assert.Equal(["1a"], numbers[1..].ZipToArray("ab".AsSpan(), (x, y) => $"{x}{y}"));
        Assert.Equal([false, true], numbers.SelectToArray(x => x == 1));
        Assert.False(numbers.Any(x => x < 0));
        Assert.Equal("Sequence contains no elements.", Assert.Throws<InvalidOperationException>(() => Span<int>.Empty.First()).Message);
    }
}
