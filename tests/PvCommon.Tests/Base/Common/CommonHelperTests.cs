using System.Reactive.Disposables;
using GeneratedCommon;
using GeneratedCommon.Common;
using GeneratedCommon.ForIterator;
using PvCommon.Common;

namespace PvCommon.Tests.Base.Common;

public sealed class CommonHelperTests
{
    [Fact]
    public void ASequenceAndAListAreNumberedAlike()
    {
        IndexedItem<string>[] expected = [new("a", 0), new("b", 1), new("c", 2)];
        string[] items = ["a", "b", "c"];
        Assert.Equal(expected, items.Select(item => item).Indexed());
        Assert.Equal(expected, ((IReadOnlyList<string>)items).Indexed());
    }

    [Fact]
    public void MissingValuesAndSequencesAreLeftOut()
    {
        Assert.Equal([1, 3], new int?[] { 1, null, 3 }.Values());
        Assert.Empty(((IEnumerable<double?>?)null).Values());
        Assert.Null(((IEnumerable<string>?)null).MaybeArray());
    }

    [Fact]
    public void ADictionaryAddsOrUpdates()
    {
        var counts = new Dictionary<string, int>();
        Assert.Equal(1, counts.AddOrUpdate("key", 1, (_, old) => old + 1));
        Assert.Equal(2, counts.AddOrUpdate("key", 1, (_, old) => old + 1));
        Assert.Equal(2, counts["key"]);
        Assert.Equal(0, counts.Get("other"));

        var values = new Dictionary<string, object> { ["list"] = new object[] { "a", 1 }, ["single"] = 1 };
        Assert.Null(values.OfType<string>("single"));
        Assert.Null(values.OfType<string>("missing"));
        Assert.Throws<InvalidCastException>(() => values.OfType<string>("list")!.ToList());
    }

    [Fact]
    public void ADisposedCompositeCancelsItsToken()
    {
        var composite = new CompositeDisposable();
        var token = composite.CreateLinkedCancellationToken();
        Assert.False(token.IsCancellationRequested);
        composite.Dispose();
        Assert.True(token.IsCancellationRequested);
    }

    [Fact]
    public void SharedDelegatesWorkWithoutATarget()
    {
        CommonDelegates.Empty();
        CommonDelegates<int>.Empty(1);
        Assert.Equal(1, CommonDelegates<int>.Id(1));
    }

    [Theory]
    [InlineData(1L << 32, 1)]
    [InlineData(-1L, 0)]
    public void ALongHashesBothHalves(long value, int hash) =>
        Assert.Equal(hash, default(LongEqualityComparer).GetHashCode(value));
}
