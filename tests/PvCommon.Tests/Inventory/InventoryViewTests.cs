/*
 * Compares views of an inventory, such as filters, limits, bound lists and containers, with a
 * plain query over the same data after each random change. ChangeAtRandom changes _source and runs
 * a check each time. Follow and Replay build that check or a copy from notifications alone, so a
 * view that is right but tells something wrong is found too. Exceptions thrown in observers gather
 * in _reports, and Dispose looks at them after each test.
 */
using System.Collections;
using System.Collections.ObjectModel;
using System.Collections.Specialized;
using GeneratedCommon.Data;
using PvCommon.ComponentModel.Inventories;
using PvCommon.Inventories;
using PvCommon.Inventories.Bindings;
using PvCommon.Tests.Frame;

namespace PvCommon.Tests.Inventory;

/// <summary>After every random change a view holds what a fresh one would, and so does a copy that only hears its notifications.</summary>
public sealed class InventoryViewTests : IDisposable
{
    /// <summary>
    /// The fixed seed gives the same run every time, so a failure can be repeated.
    /// </summary>
    private readonly Random _random = new(1);
    private readonly DictionaryInventory<Gem> _source = new(synchronized: false);
    /// <summary>
    /// The empty collection expression calls the constructor, which already subscribes to the
    /// unhandled exceptions.
    /// </summary>
    private readonly UnhandledExceptions _reports = [];

    /// <summary>
    /// The source has gems before any view is made, so a view must also take up what is there and
    /// not just later changes.
    /// </summary>
    public InventoryViewTests() => _source.Reset([AnyGem(), AnyGem(), AnyGem()]);

    /// <summary>
    /// The query runs anew at each use, so the checks see the source as it is at that moment.
    /// </summary>
    private IEnumerable<Gem> ById => _source.Items.OrderBy(x => x.Number);

    public void Dispose()
    {
        _reports.Dispose();
        // An assertion that fails inside an observer is reported instead of thrown to the test.
        // Without this line the refusals in Follow would go unnoticed.
        Assert.Empty(_reports);
    }

    [Fact]
    public void FilteredAndMappedInventoriesFollow()
    {
        // The checks are delegates joined with +, so one call runs all three in turn. In the last
        // one a worth of 5 becomes 10 and passes, while 4 becomes 8 and does not.
        var checks = Follow(_source.Where(x => x.Worth > 4), () => ById.Where(x => x.Worth > 4))
            + Follow(_source.OfType<Gem, Ruby>(), () => ById.OfType<Ruby>())
            + Follow(_source.Select(Polish).Where(x => x.Worth > 9), () => ById.Select(Polish).Where(x => x.Worth > 9));
        ChangeAtRandom(checks);

        static Gem Polish(Gem gem) => gem with { Worth = 2 * gem.Worth };
    }

    [Fact]
    public void ALimitedInventoryFollowsWhenItIsFlushed()
    {
        // The operands are swapped, so the highest worth comes first. The number settles ties, or
        // the best three would not be unique.
        var byWorth = Comparer<Gem>.Create((x, y) => (y.Worth, y.Number).CompareTo((x.Worth, x.Number)));
        using var best = _source.Limit(3, new(0, byWorth, x => x is Ruby));
        // Flush has to stand first in the joined delegate, because the limited view catches up
        // only then.
        ChangeAtRandom(best.Flush + Follow(best, () => ById.OfType<Ruby>().Order(byWorth).Take(3).OrderBy(x => x.Number)));

        var changes = 0;
        best.Changed.Subscribe(_ => changes++);
        best.Flush();
        _source.Update(new Ruby(99, 99));
        // Flushing without a pending change tells nothing. The new ruby would be the best of all,
        // but it is neither told nor held before the next flush.
        Assert.Equal((0, null), (changes, best.GetItem(new(99))));
    }

    [Fact]
    public void BoundListsFollowAndDisposeOfWhatLeaves()
    {
        RangeObservableCollection<Gem> byId = [], byWorth = [];
        RangeObservableCollection<Slot> slots = [];
        List<Slot> made = [];
        // The copies start while the lists are empty and before anything is bound, so they hear
        // every change from the first on.
        var (byIdCopy, byWorthCopy, slotsCopy) = (Replay<Gem>(byId), Replay<Gem>(byWorth), Replay<Slot>(slots));
        using var first = _source.Bind(byId);
        using var second = _source.Bind(byWorth, x => x, x => x.Worth, x => x.Worth);
        // Reuse makes or refills a slot for a gem. The two ranks, one from the gem and one from
        // the slot that shows it, must agree for a slot to be found in its place.
        var selector = Selector.Create<Gem, Slot, (int, int)>(Reuse, Rank, x => Rank(x.Gem!), Comparer<(int, int)>.Default);
        var third = slots.Bind(_source, ObservableBinder.CreateWithDispose(selector));

        ChangeAtRandom(() =>
        {
            Assert.Equal(ById, byId);
            // Gems of equal worth may stand in any order here, so the content and the sequence of
            // worths are checked separately.
            Assert.Equal(ById, byWorth.OrderBy(x => x.Number));
            Assert.Equal(ById.Select(x => x.Worth).Order(), byWorth.Select(x => x.Worth));
            Assert.Equal(ById.OrderBy(Rank), slots.Select(x => x.Gem));
            Assert.Equal<IEnumerable>([byId, byWorth, slots], [byIdCopy, byWorthCopy, slotsCopy]);
            // Slots that have left and were disposed once are done with. One that left undisposed,
            // was disposed twice or was disposed while shown stays in made and fails the next
            // line.
            made.RemoveAll(x => x.Disposals == 1 && !slots.Contains(x));
            Assert.Equal(slots.Select(_ => 0), made.Select(x => x.Disposals));
        });
        third.Dispose();
        // Ending the binding disposes of the slots that were still shown, again once each.
        Assert.All(made, x => Assert.Equal(1, x.Disposals));

        static (int, int) Rank(Gem gem) => (gem.Worth, gem.Number);

        Slot Reuse(Gem gem, Slot? slot)
        {
            if (slot is null)
            {
                made.Add(slot = new());
            }

            slot.Gem = gem;
            return slot;
        }
    }

    /// <summary>
    /// The numbers are kept sorted. With 1, 5, 9 in place, a 3 pushes out either the 9 at the end
    /// or, with removeFirst, the 1 at the start. The 7 then drops itself in the first case and the
    /// 3 in the second.
    /// </summary>
    [Theory]
    [InlineData(false, new[] { 1, 3, 5 })]
    [InlineData(true, new[] { 5, 7, 9 })]
    public void UnderALimitOneEndGivesWay(bool removeFirst, int[] expected)
    {
        var relay = new VolatileInventory<Gem>(synchronized: false);
        List<Gem> bound = [], ordered = [];
        var binder = ObservableBinder.Create(Selector.Create<Gem>(), 3, removeFirst);
        using var first = bound.Bind(relay, binder);
        using var second = relay.Bind(null, ordered, max: 3, removeFirst: removeFirst);
        Array.ForEach([5, 1, 9, 3, 7], x => relay.Update(new(x, 0)));
        Assert.Equal(expected, bound.Select(x => x.Number));
        Assert.Equal(bound, ordered);

        relay.Remove(new Identity(5));
        // The list just gets shorter; a number that gave way earlier does not come back.
        Assert.Equal(expected.Except([5]), bound.Select(x => x.Number));
        Assert.Equal(bound, ordered);

        binder.ChangeMax(1, bound, ordered);
        // From 1, 3 the end gives way and 1 is left; from 7, 9 the start gives way and 9 is left.
        Assert.Equal(removeFirst ? 9 : 1, Assert.Single(bound).Number);
    }

    [Fact]
    public void ADataBinderKeepsOneCurrentContainerForEachItem()
    {
        var holder = new SlotHolder();
        using var binder = DataBinder.New(_source.Where(x => x.Worth > 2), holder);
        // SlotHolder is sorted by its integer key, so its values can be compared with the gems in
        // order of number.
        ChangeAtRandom(() => Assert.Equal(ById.Where(x => x.Worth > 2), holder.Values.Select(x => x.Gem)));
    }

    [Fact]
    public void AFilteredCollectionFollows()
    {
        ObservableCollection<int> numbers = [];
        using var view = new FilteredObservableCollection<int>(numbers, x => x % 2 == 0);
        var copy = Replay<int>(view);
        for (var step = 0; step < 5000; step++)
        {
            // Next(0) gives 0, so drawing an index from an empty list does not fail.
            var (index, other, divisor) = (_random.Next(numbers.Count), _random.Next(numbers.Count), _random.Next(1, 4));
            // An empty list can only draw 0 and so gets an insertion, since the other changes need
            // an item. Otherwise 30 of 100 draws insert, 20 remove, 20 replace, 27 move, two
            // change the predicate and one clears.
            Action change = _random.Next(numbers.Count == 0 ? 1 : 100) switch
            {
                < 30 => () => numbers.Insert(index, step),
                < 50 => () => numbers.RemoveAt(index),
                < 70 => () => numbers[index] = step,
                < 97 => () => numbers.Move(index, other),
                < 99 => () => view.Predicate = x => x % divisor == 0,
                _ => numbers.Clear,
            };
            change();
            // The predicate is read from the view, as the step may just have replaced it. A
            // divisor of 1 lets all numbers through.
            Assert.Equal(numbers.Where(view.Predicate), view.ToList());
            Assert.Equal(view, copy);
        }

        Assert.Throws<NotSupportedException>(view.Clear);
    }

    [Fact]
    public void AnItemsPartsAreAnInventoryAndAnInventoryIsAListByKeys()
    {
        var holder = new ItemHolder<Gem>(synchronized: false);
        var parts = holder.ToInventory(x => Enumerable.Range(0, x.Worth).Select(i => new Gem(i, 1)));
        var list = parts.AsObservableCollection();
        var copy = Replay<Gem>(list);
        holder.Update(new(1, 3));
        Assert.Equal([0, 1, 2], copy.Select(x => x.Number));
        // An index beyond the last part gives null instead of an exception.
        Assert.Equal((copy[2], null), (((IList)list)[2], ((IList)list)[3]));

        NotifyCollectionChangedEventArgs? heard = null;
        _source.Update(new(42, 1));
        _source.AsObservableCollection().CollectionChanged += (_, e) => heard = e;
        _source.Update(new(42, 2));
        // The index in the notification is the key 42, not a position: the source holds four gems
        // at the most.
        Assert.Equal((42, new Gem(42, 1), new Gem(42, 2)), (heard!.NewStartingIndex, heard.OldItems![0], heard.NewItems![0]));
    }

    /// <summary>A check of the view, and of a copy that refuses any notification that doesn't fit what it holds.</summary>
    private static Action Follow<T>(INotifyItemChangedInventory<T> view, Func<IEnumerable<T>> expected)
        where T : Gem
    {
        // The copy starts with what the view holds now, and from here on changes through
        // notifications alone.
        var copy = new SortedDictionary<Identity, T>(view.Items.ToDictionary(x => x.Id));
        view.Changed.Subscribe(arg =>
        {
            // An update first removes the item with the same identity and then adds the new one
            // below, so it fails if the view never told of that item.
            foreach (var gone in arg.Action switch
            {
                InventoryItemChangedAction.Add => [],
                InventoryItemChangedAction.Reset => arg.OldItems ?? [],
                _ => [arg.Item!],
            })
            {
                Assert.True(copy.Remove(gone.Id));
            }

            foreach (var item in arg.Action == InventoryItemChangedAction.Remove || arg.Item is null ? arg.NewItems ?? [] : [arg.Item])
            {
                // Add throws if the identity is already there, which catches an item that is told
                // as new twice.
                copy.Add(item.Id, item);
            }

            // These items must already be in the copy, and are overwritten with their present
            // state.
            arg.AllItems?.ToList().ForEach(x => copy[x.Id] = copy.ContainsKey(x.Id) ? x : throw new KeyNotFoundException());
        });
        return () =>
        {
            Assert.Equal(expected(), view.Keys.Order().Select(view.GetItem));
            Assert.Equal(expected(), copy.Values);
        };
    }

    private static List<T> Replay<T>(INotifyCollectionChanged view)
    {
        List<T> copy = [];
        view.CollectionChanged += (_, e) =>
        {
            if (e.Action == NotifyCollectionChangedAction.Reset)
            {
                copy.Clear();
                // A reset brings no items, so the copy reads the view itself, which must be a
                // sequence of T.
                copy.AddRange((IEnumerable<T>)view);
                return;
            }

            // Removing comes before inserting, because the new index of a move counts without the
            // moved item. A missing index is -1 and comes with no items, so it becomes an empty
            // range at 0.
            copy.RemoveRange(Math.Max(0, e.OldStartingIndex), e.OldItems?.Count ?? 0);
            copy.InsertRange(Math.Max(0, e.NewStartingIndex), e.NewItems?.Cast<T>() ?? []);
        };
        return copy;
    }

    /// <summary>
    /// Twelve numbers and ten worths make collisions frequent, and a number can change between gem
    /// and ruby.
    /// </summary>
    private Gem AnyGem() => _random.Next(2) == 0 ? new Gem(_random.Next(12), _random.Next(10)) : new Ruby(_random.Next(12), _random.Next(10));

    private void ChangeAtRandom(Action check)
    {
        for (var step = 0; step < 3000; step++)
        {
            // Out of 20 draws, one clears, two reset, two remove by identity, one removes by item,
            // four add and ten update. The gems of a reset have distinct identities and are fixed
            // in an array first.
            _ = _random.Next(20) switch
            {
                0 => _source.Clear(),
                1 or 2 => _source.Reset(Enumerable.Range(0, 8).Select(_ => AnyGem()).DistinctBy(x => x.Id).ToArray()),
                < 5 => _source.Remove(AnyGem().Id),
                5 => _source.Remove(AnyGem()),
                < 10 => _source.Add(AnyGem()),
                _ => _source.Update(AnyGem()),
            };
            check();
        }
    }

    private record Gem(int Number, int Worth) : IIdentifiable
    {
        public Identity Id => new(Number);
    }

    /// <summary>
    /// Records of different types are not equal, so a ruby that turns into a gem with the same
    /// values is still a change.
    /// </summary>
    private sealed record Ruby(int Number, int Worth) : Gem(Number, Worth);

    private sealed class Slot : IItemContainer, IDisposable
    {
        public Gem? Gem { get; set; }

        /// <summary>
        /// Counting instead of setting a flag makes a second disposal visible.
        /// </summary>
        public int Disposals { get; private set; }

        public void InvalidateData(IIdentifiable newItem, string? propertyName) => Gem = (Gem)newItem;

        public void Dispose() => Disposals++;
    }

    private sealed class SlotHolder : SortedDictionary<int, Slot>, IItemsHolder<Slot>
    {
        /// <summary>
        /// The binder has to dispose of a slot before it removes it, and may remove just what the
        /// holder contains.
        /// </summary>
        void IItemsHolder<Slot>.Remove(int id) => Assert.True(Remove(id, out var slot) && slot.Disposals == 1);

        /// <summary>
        /// SortedDictionary has no Remove that also returns the value, so the slot is looked up
        /// before it is taken out.
        /// </summary>
        private bool Remove(int id, out Slot slot) => TryGetValue(id, out slot!) && Remove(id);
    }
}
