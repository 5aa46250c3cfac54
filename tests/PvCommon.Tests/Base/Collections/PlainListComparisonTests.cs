using System.Collections.ObjectModel;
using GeneratedCommon;
using GeneratedCommon.Collections;
using PvCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

/// <summary>Thousands of random operations on each collection, and the same on a plain one.</summary>
public class PlainListComparisonTests
{
    private const int Steps = 5000;

    private readonly Random _random = new(1);

    [Fact]
    public void SortedAndIndexedListsAndSetsHoldWhatAListHolds()
    {
        var sorted = new SortedList<int, int, ComparableComparer<int>>(new Dictionary<int, int> { [7] = 1, [3] = 2 });
        var indexed = new IndexedList<(int Key, int Value)>([(7, 1), (3, 2)], x => x.Key);
        var set = default(ConcurrentSet<int>);
        Assert.True(set.TryAdd(7) && set.TryAdd(3));
        List<(int Key, int Value)> plain = [(7, 1), (3, 2)];
        for (var step = 0; step < Steps; step++)
        {
            var key = _random.Next(10);
            var index = plain.FindIndex(x => x.Key == key);
            if (_random.Next(5) < 3)
            {
                Assert.Equal([index >= 0, index >= 0, index >= 0], [sorted.Remove(key), indexed.Remove(key), set.TryRemove(key)]);
                plain.RemoveAll(x => x.Key == key);
                Assert.Equal($"key not found with {key}", Assert.Throws<KeyNotFoundException>(() => sorted[key]).Message);
                continue;
            }

            if (index >= 0)
            {
                Assert.Throws<ArgumentException>("key", () => sorted.Add(key, step));
                plain[index] = (key, sorted[key] = step);
            }
            else
            {
                sorted.Add(key, step);
                plain.Add((key, step));
            }

            indexed.Add((key, step));
            Assert.Equal(index < 0, set.TryAdd(key));
            Assert.Equal(plain.Order(), sorted.Keys.ToArray().Zip(sorted.Values.ToArray()));
            Assert.Equal(plain, indexed);
            Assert.Equal(plain, plain.Select(x => indexed[x.Key]));
            Assert.Equal(indexed.Keys.Order(), set.Order());
        }
    }

    [Fact]
    public void ARingHoldsTheLatestItems()
    {
        var (ring, plain) = (new FixedSizeCircularBuffer<int>(5), new Queue<int>());
        for (var step = 1; step < Steps; step++)
        {
            if (_random.Next(2) == 0)
            {
                ring.Enqueue(step);
                plain = new(plain.Append(step).TakeLast(5));
            }
            else if (plain.TryDequeue(out var oldest))
            {
                Assert.Equal(oldest, ring.Dequeue());
            }
            else
            {
                Assert.Throws<InvalidOperationException>(() => ring.Dequeue());
            }

            Assert.Equal(plain, ring.GetUnordered().ToArray().Order());
            Assert.Equal(plain, ring);
        }
    }

    [Fact]
    public void AValueListGrowsFromNothingAndReturnsItsArrayOnce()
    {
        var list = new ValueList<int>([]);
        List<int> plain = [];
        for (var step = 0; step < Steps; step++)
        {
            switch (_random.Next(3))
            {
                case 0:
                    list.Add(step);
                    plain.Add(step);
                    break;
                case 1:
                    list.AddAll([step, -step]);
                    plain.AddRange(step, -step);
                    break;
                default:
                    list.RemoveLast();
                    plain = [.. plain.SkipLast(1)];
                    break;
            }

            Assert.True(list.Full.SequenceEqual([.. plain]));
        }

        var capacity = list.Capacity;
        list.Dispose();
        list.Dispose();
        using ValueList<int> first = new(capacity), second = new(capacity);
        Assert.False(first.Free.Overlaps(second.Free));
    }

    [Fact]
    public void RangesFollowTheirSourceWithOneResetForEachChange()
    {
        ObservableCollection<int> source = [];
        var (window, expansion) = (new ObservableRangeCollection<int>(source), new ObservableExpansionRangeCollection<int>(source));
        var resets = 0;
        window.CollectionChanged += (_, _) => resets++;
        for (var step = 1; step < Steps; step++)
        {
            var (skip, take) = (window.SkipCount = _random.Next(5), window.TakeCount = expansion.TakeCount = _random.Next(5));
            source.Add(step);
            if (step % 9 == 0)
            {
                source.Clear();
                resets--;
            }

            var expected = source.Where((_, i) => i >= skip && i < skip + take).ToList();
            Assert.Equal(expected, window.ToList());
            Assert.Equal((expected.Count, expected.FirstOrDefault(), 3 * step), (window.Count, window[0], resets));
            Assert.Equal(source.Take(take).Reverse(), expansion.ToList());
            Assert.Equal(source.Count, expansion.SourceLength);
        }

        window.Source = null;
        resets = 0;
        source.Add(1);
        Assert.Equal((0, 0), (window.Count, resets));
    }

    [Fact]
    public void ADeferredListShowsAdditionsOnlyAfterAFlush()
    {
        var list = new DeferredLinkedList<string>();
        List<string> live = [], incoming = [], outgoing = [];
        for (var step = 0; step < Steps; step++)
        {
            switch (_random.Next(20))
            {
                case 0:
                    list.Clear();
                    (live, outgoing) = ([], [.. live, .. outgoing]);
                    break;
                case < 5:
                    list.Flush();
                    (live, incoming, outgoing) = ([.. incoming, .. live], [], []);
                    break;
                case < 8 when live.Count > 0:
                    outgoing.Insert(0, live[_random.Next(live.Count)]);
                    Assert.Null(list.Remove(new string(outgoing[0])));
                    Assert.Same(outgoing[0], list.Remove(outgoing[0]));
                    live.Remove(outgoing[0]);
                    break;
                case < 10 when live.Count > 1:
                    Assert.Equal(live.ElementAtOrDefault(2), list.Move(list.First.Next(), list).Current?.Item);
                    outgoing.Insert(0, live[1]);
                    incoming.Insert(0, live[1]);
                    live.RemoveAt(1);
                    break;
                default:
                    incoming.Insert(0, $"item {step}");
                    list.Add(Node.Create(incoming[0]));
                    break;
            }

            Assert.Equal([live, incoming, outgoing], [list.Items, list.Incomings, list.Outgoings]);
            Assert.Equal((live.Count, incoming.Count, outgoing.Count), (list.Count, list.IncomingCount, list.OutgoingCount));
        }
    }
}
