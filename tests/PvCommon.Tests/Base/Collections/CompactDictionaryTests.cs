/*
 * Checks CompactDictionary and CompactSet, hash tables of a fixed size whose colliding keys move
 * on to other buckets. The comparers at the end use the number itself or the first character as
 * the hash, so a test can tell in which bucket a key starts. Listing follows the buckets, not the
 * order of adding, and several tests read the layout from it.
 */
using System.Text;
using GeneratedCommon;
using GeneratedCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

public class CompactDictionaryTests
{
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    [InlineData(6, 8)]
    [InlineData(2000, 2048)]
    [InlineData(2048, 2048)]
    public void TablesAreSizedByPowersOfTwo(int x, int expected) =>
        Assert.Equal(expected, CompactDictionary<int, int, IntComparer>.PowerOf2(x));

    [Fact]
    public void EqualHashesStepThroughTheTable()
    {
        // Eight buckets: 5, 13 and 21 start at bucket 5 and land in 5, 0 and 3.
        var dictionary = new CompactDictionary<int, string, IntComparer>(4);
        foreach (var key in (int[])[5, 13, 21, 6])
        {
            dictionary.Add(key, $"value {key}");
        }

        // In bucket order: 13 in 0, 21 in 3, 5 in 5 and 6 in 6.
        Assert.Equal([13, 21, 5, 6], dictionary.Select(x => x.Key));
        Assert.Equal("value 21", dictionary.Get(21));
        // 29 starts at bucket 5 as well, so the search has to pass other keys before an empty
        // bucket ends it.
        Assert.False(dictionary.TryGet(29, out _));

        // Sixteen buckets: -1 starts at the last one and goes on at 10, 5 and 0.
        var negative = new CompactDictionary<int, string, IntComparer>(8);
        foreach (var key in (int[])[-1, -17, 5, -33])
        {
            negative.Add(key, "");
        }

        Assert.Equal([-33, 5, -17, -1], negative.Select(x => x.Key));
    }

    [Fact]
    public void TheFirstOfEqualKeysIsFoundAndBothAreListed()
    {
        var dictionary = new CompactDictionary<int, string, IntComparer>([new(1, "first"), new(1, "second")]);

        Assert.Equal("first", dictionary.Get(1));
        // Sorted, because the order of listing depends on the buckets.
        Assert.Equal(["first", "second"], dictionary.Select(x => x.Value).Order());
    }

    [Fact]
    public void ValuesCanBeWrittenInPlace()
    {
        var dictionary = new CompactDictionary<int, int, IntComparer>(2);
        // A missing key is added with the default value, and the reference points into the table.
        ref var value = ref dictionary.RefValue(7);
        Assert.True(dictionary.TryGet(7, out var added));
        Assert.Equal(0, added);

        // 3 is written through the reference, raised to 4 and doubled to 8; the 10 becomes 20.
        value = 3;
        dictionary.RefValue(7)++;
        dictionary.Add(9, 10);
        foreach (ref var each in dictionary.RefValues)
        {
            each *= 2;
        }

        Assert.Equal([8, 20], [dictionary.Get(7), dictionary.Get(9)]);
    }

    [Fact]
    public void AMissingKeyIsNamed()
    {
        var dictionary = new CompactDictionary<string, int, StringComparer>([]);
        var error = Assert.Throws<KeyNotFoundException>(() => dictionary.Get("abc"));
        Assert.Equal("Type was not found, Type: abc", error.Message);
    }

    [Fact]
    public void AFullTableFailsInsteadOfSearchingForEver()
    {
        // A capacity of 1 gives two buckets. Once both are taken, no empty one is left to end a
        // search, so adding a third key and looking for a missing one both fail.
        var dictionary = new CompactDictionary<int, int, IntComparer>(1);
        dictionary.Add(1, 1);
        dictionary.Add(2, 2);

        Assert.Equal(2, dictionary.Get(2));
        Assert.Throws<InvalidOperationException>(() => dictionary.Add(3, 3));
        Assert.Throws<InvalidOperationException>(() => dictionary.TryGet(3, out _));
        // The next power of two would not fit into an int.
        Assert.Throws<ArgumentOutOfRangeException>(() => new CompactDictionary<int, int, IntComparer>(int.MaxValue));
    }

    [Fact]
    public void AKeyIsFoundByAnEquivalentOfAnotherType()
    {
        // The entries are placed by StringComparer but searched by Utf8Comparer. This works only
        // because both hash a text to its first character, which the bytes must be decoded for.
        var dictionary = new CompactDictionary<string, int, StringComparer>([new("x", 1), new("é", 2)]);

        Assert.True(dictionary.TryGet<byte[], Utf8Comparer>([0xC3, 0xA9], out var value));
        Assert.Equal(2, value);
        Assert.False(dictionary.TryGet<byte[], Utf8Comparer>([0x65], out _));
    }

    /// <summary>
    /// One thread adds while two look up the same keys in ascending order, each staying at a key
    /// until it is found. An entry has two longs, more than one plain write covers, so a
    /// half-written one would show as unequal halves.
    /// </summary>
    [Fact]
    public void LookupsSeeWholeEntriesWhileAnotherThreadAdds()
    {
        const int Count = 200_000;
        var dictionary = new CompactDictionary<int, Entry, IntComparer>(Count);
        var last = -1;
        var failures = 0;

        var readers = Enumerable.Range(0, 2).Select(_ => new Thread(() =>
        {
            for (var key = 0; key < Count;)
            {
                // Read before the lookup: the other way round, a key added in between would count
                // as lost although the lookup came too early.
                var published = Volatile.Read(ref last);
                var isFound = dictionary.TryGet(key, out var entry);
                // Found entries must be whole, and a key may be absent only while it has not been
                // published.
                if (isFound ? entry.First != key || entry.Second != key : key <= published)
                {
                    Interlocked.Increment(ref failures);
                }

                if (isFound)
                {
                    key++;
                }
            }
        })).ToList();
        readers.ForEach(x => x.Start());

        for (var key = 0; key < Count; key++)
        {
            dictionary.Add(key, new(key, key));
            // Published only after Add has returned, so readers can rely on each key up to last.
            Volatile.Write(ref last, key);
        }

        // The time limit turns a reader that never finds its key into a failure instead of a hang.
        Assert.All(readers, x => Assert.True(x.Join(TimeSpan.FromSeconds(30))));
        Assert.Equal(0, failures);
    }

    [Fact]
    public void ASetKnowsItsMembers()
    {
        var set = new CompactSet<int, IntComparer>(" \t\n\r{}[],:\"".Select(x => (int)x));

        Assert.True(set.Contains(','));
        Assert.False(set.Contains('a'));
        Assert.True(default(CompactSet<int, IntComparer>).IsNull);
        Assert.False(set.IsNull);
    }

    private readonly record struct Entry(long First, long Second);

    private readonly struct IntComparer : IEqualityComparer<int>
    {
        public bool Equals(int x, int y) => x == y;

        public int GetHashCode(int x) => x;
    }

    /// <summary>
    /// Takes the first character as the hash, so keys must not be empty.
    /// </summary>
    private readonly struct StringComparer : IEqualityComparer<string>
    {
        public bool Equals(string? x, string? y) => x == y;

        public int GetHashCode(string x) => x[0];
    }

    /// <summary>
    /// Compares stored texts with UTF-8 bytes. Equal pairs must get equal hashes from the two
    /// methods, or a search would start at the wrong bucket.
    /// </summary>
    private readonly struct Utf8Comparer : IAsymmetricEqualityComparer<string, byte[]>
    {
        public bool Equals(string x, byte[] y) => y.SequenceEqual(x);

        public int GetHashCode1(string x) => x[0];

        public int GetHashCode2(byte[] y) => Encoding.UTF8.GetString(y)[0];
    }
}
