using GeneratedCommon;
using GeneratedCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

public class EnumerableExTests
{
    [Fact]
    public void MissingSequencesAndItemsCountAsNone()
    {
        int[] items = [1, 2];
        Assert.Same(items, items.EmptyIfNull());
        Assert.Empty(((int[]?)null).EmptyIfNull());

        Assert.Null(((string?)null).SingletonOrDefault());
        Assert.Empty(((string?)null).SingletonOrEmpty());
        Assert.Null(((string?)null).Singleton()[0]);
        Assert.Equal([0], 0.SingletonOrEmpty());
        Assert.Equal([1, null], new int?[] { 1 }.ConcatOrEmpty(null));

        Assert.Equal(["a", "b"], new[] { "a" }.ConcatOrEmpty("b"));
        Assert.Equal(["b"], ((string[]?)null).ConcatOrEmpty("b"));
        Assert.Equal(["a"], new[] { "a" }.ConcatOrEmpty(null));
    }

    [Fact]
    public void TheFirstItemWithTheGreatestKeyWins()
    {
        (string Name, int Key)[] items = [("a", 3), ("b", 7), ("c", 7), ("d", 1)];
        Assert.Equal("b", items.MaxOrDefaultBy(x => x.Key).Name);
        Assert.Equal(0, Array.Empty<int>().MaxOrDefaultBy(x => x));
    }

    [Fact]
    public void AMissingEntryHasTheDefaultValue()
    {
        var dictionary = new Dictionary<string, int> { ["a"] = 1 };
        IDictionary<string, int> general = dictionary;
        Assert.Equal([1, 0, 1, 0], [
            dictionary.GetValueOrDefault("a"), dictionary.GetValueOrDefault("b"),
            general.GetValueOrDefault("a"), general.GetValueOrDefault("b")]);
    }

    [Fact]
    public void NeighboursComeInPairs()
    {
        Assert.Empty(new[] { "a" }.Adjacent2());
        Assert.Equal([("a", "b"), ("b", "c")], new[] { "a", "b", "c" }.Adjacent2());
        Assert.Equal([(null, "a"), ("a", "b")], new[] { "a", "b" }.Adjacent2First());
        Assert.Equal([("a", "b"), ("b", null)], new[] { "a", "b" }.Adjacent2Last());
        Assert.Empty(Array.Empty<string>().Adjacent2Last());
    }

    [Fact]
    public void SeveralProjectionsTakeOnePass()
    {
        var calls = new List<string>();
        var (first, second, third, fourth) = Enumerable.Range(1, 2).SelectToArray(Scale(1), Scale(10), Scale(100), Scale(1000));

        Assert.Equal([[1, 2], [10, 20], [100, 200], [1000, 2000]], new[] { first, second, third, fourth });
        Assert.Equal("1x1 1x10 1x100 1x1000 2x1 2x10 2x100 2x1000", string.Join(" ", calls));

        Func<int, int> Scale(int factor) => x =>
        {
            calls.Add($"{x}x{factor}");
            return x * factor;
        };
    }

    [Theory]
    [InlineData(4, -3)]
    [InlineData(0, -1)]
    [InlineData(6, -4)]
    [InlineData(3, 1)]
    public void ASortedListTellsAnItemOrItsPlace(int value, int expected) =>
        Assert.Equal(expected, ((IList<int>)[1, 3, 5]).BinarySearch(value, (x, y) => x.CompareTo(y)));

    [Fact]
    public void AnOrderCanBeReversed()
    {
        int[] items = [2, 3, 1];
        Array.Sort(items, new NegatedComparer<int, ComparableComparer<int>>());
        Assert.Equal([3, 2, 1], items);
    }

    [Fact]
    public void APoolHandsOutTheOldestObjectFirst()
    {
        var pool = new ObjectPool<string>(() => "new");
        pool.PutObject("a");
        pool.PutObject("b");
        Assert.Equal(["a", "b", "new"], [pool.GetObject(), pool.GetObject(), pool.GetObject()]);
    }
}
