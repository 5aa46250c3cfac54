/*
 * Checks what inventories and item holders contain after a change, and what they tell their
 * observers, when and in which order. Most of it goes through _inventory, whose changes the
 * constructor turns into lines in _told, together with the keys held at that moment. Other tests
 * add holders, projections, conditions and cursors and note what those tell. Changes can be
 * deferred: the call then returns a publication, which tells the observers when it is disposed.
 */
using GeneratedCommon.Common;
using PvCommon.Inventories;
using PvCommon.Tests.Frame;

namespace PvCommon.Tests.Inventory;

public sealed class InventoryTests
{
    /// <summary>
    /// Without synchronization the observers are called within the change itself, so _told can be
    /// read straight afterwards.
    /// </summary>
    private readonly DictionaryInventory<Thing> _inventory = new(synchronized: false);
    private readonly List<string?> _told = [];

    /// <summary>
    /// The keys are read while the observer runs, which proves that the change is already done when
    /// it is told.
    /// </summary>
    public InventoryTests() => _inventory.Changed.Subscribe(arg => _told.Add($"{arg} ({string.Join(",", _inventory.Keys)})"));

    [Fact]
    public void ObserversFindTheChangeDone()
    {
        _inventory.Add(new Thing(1, "a"));
        _inventory.Update(new Thing(1, "b"));
        _inventory.Update(new Thing(2, "c"));
        _inventory.Remove(1.ToIdentity());
        // Thing 2 stays under its key with a new name, so the text lists it neither as old nor as
        // new; just 3e is new.
        _inventory.Reset([new Thing(2, "d"), new Thing(3, "e")]);
        _inventory.Clear();

        Assert.Equal(
            [
                "Add item:1a (1)",
                "Update item:1b (1)",
                "Add item:2c (1,2)",
                "Remove item:1b (2)",
                "Reset oldItems:newItems:3e, (2,3)",
                "Reset oldItems:2d,3e, ()",
            ],
            _told);
    }

    [Fact]
    public void WhatChangesNothingTellsNothing()
    {
        _inventory.Add(new Thing(1, "a"));
        _inventory.SetUpdateChecker(EqualityComparer<Thing>.Default);
        _told.Clear();

        // Adding under a key that is in use changes nothing, even with another name; the last line
        // still finds "a".
        Assert.True(_inventory.Add(new Thing(1, "b"), deferred: true).IsNull);
        // The update checker compares records by value, so an equal thing is no change.
        Assert.True(_inventory.Update(new Thing(1, "a"), deferred: true).IsNull);
        Assert.True(_inventory.Remove(new Thing(7, ""), deferred: true).IsNull);
        // An identity made from a long is not the one made from the int 1, so nothing is found.
        Assert.True(_inventory.Remove(1L.ToIdentity(), deferred: true).IsNull);
        Assert.Empty(_told);
        Assert.Equal("a", _inventory.GetItem(1.ToIdentity())!.Name);
    }

    [Fact]
    public void AResetThatFailsHalfWayLosesNothing()
    {
        _inventory.Add(new Thing(1, "a"));
        // The list fails after its first thing. Reset must have read all of it before it touches
        // what it holds.
        Assert.Throws<IOException>(() => _inventory.Reset(FailingList()));
        Assert.Equal([new Thing(1, "a")], _inventory.Items);

        static IEnumerable<Thing> FailingList()
        {
            yield return new Thing(2, "b");
            throw new IOException();
        }
    }

    [Fact]
    public void AResetToSomeOfItsOwnItemsTellsOfThem()
    {
        _inventory.Reset([new Thing(1, "a"), new Thing(2, "b")]);
        var updated = new List<string>();
        _inventory.ItemUpdated().Subscribe(thing => updated.Add(thing.Name));

        // The query reads the inventory lazily while it is being reset, so emptying the inventory
        // first would leave nothing to keep.
        _inventory.Reset(_inventory.Items.Where(thing => thing.Number == 2));

        Assert.Equal([new Thing(2, "b")], _inventory.Items);
        // A thing that stays is told as updated, although it is the same one.
        Assert.Equal(["b"], updated);
    }

    [Fact]
    public void ALabelThatFailsHearsOfTheNextChangeAndHidesNothingFromOthers()
    {
        using var reports = new UnhandledExceptions();
        var gold = new ItemHolder<int>(synchronized: false);
        var owned = _inventory.GetItemHolder(thing => thing.Name != "");
        var heard = new List<string>();
        gold.SubscribeItemChanged(value => Hear($"gold {value}"), false);
        gold.Select(value => value * 2).SubscribeItemChanged(value => Hear($"twice {value}"), false);
        owned.SubscribeItemChanged(thing => Hear($"thing {thing}"), false);

        for (var i = 1; i <= 2; i++)
        {
            gold.Update(i);
            _inventory.Update(new Thing(i, "a"));
        }

        Assert.Equal(["gold 1", "twice 2", "thing 1a", "gold 2", "twice 4", "thing 2a"], heard);
        // All six calls throw, and each exception is reported once. None reaches the loop above,
        // and none keeps the next observer from hearing.
        Assert.Equal(heard.Count, reports.Count);

        void Hear(string text)
        {
            heard.Add(text);
            throw new IOException(text);
        }
    }

    [Fact]
    public void SortedItemsStayUpToDate()
    {
        _inventory.AddComparable(1, (x, y) => string.CompareOrdinal(x.Name, y.Name));
        // The sequence is taken before the things arrive and still shows them, as it is read anew
        // below.
        var sorted = _inventory.GetItems(1);

        _inventory.Reset([new Thing(1, "b"), new Thing(2, "a"), new Thing(3, "b")]);
        // Thing 2 has the lowest name; 1 and 3 share "b" and stay in the order of their numbers.
        Assert.Equal([2, 1, 3], sorted.Select(thing => thing.Number));
        Assert.Equal([1, 2, 3], _inventory.GetItems(2).Select(thing => thing.Number));
    }

    [Fact]
    public void ADifferenceIsToldWhenItIsWhollyApplied()
    {
        IInventoryItemChangedArg<Thing>[] difference =
            [InventoryItemChangedArg.Add(new Thing(1, "a")), InventoryItemChangedArg.Add(new Thing(2, "b"))];
        var publications = _inventory.Change(difference);
        // Both things are in the inventory by now, but they are told only when the publications
        // are disposed. That is why both lines show the keys 1 and 2.
        Assert.Empty(_told);

        Array.ForEach(publications, publication => publication.Dispose());
        Assert.Equal(["Add item:1a (1,2)", "Add item:2b (1,2)"], _told);
        Assert.Throws<InvalidCastException>(() => _inventory.Change(new[] { 1, 2 }));
        Assert.Empty(_inventory.Change(null));
    }

    [Fact]
    public void AFailingDifferenceStillTellsWhatItDid()
    {
        IInventoryItemChangedArg<Thing>[] difference =
            [InventoryItemChangedArg.Add(new Thing(1, "a")), new InventoryItemChangedArg<Thing>((InventoryItemChangedAction)7)];
        Assert.Throws<ArgumentException>(() => _inventory.Change(difference));
        Assert.Equal(["Add item:1a (1)"], _told);

        _inventory.Clear();
        _told.Clear();
        // The exception leaves the caller without publications to dispose, so the first change is
        // told even though deferring was asked for.
        Assert.Throws<ArgumentException>(() => _inventory.Change(difference, deferred: true));
        Assert.Equal(["Add item:1a (1)"], _told);
    }

    [Fact]
    public void ObserversHearOnTheThreadOfTheirInventory()
    {
        var context = new UpdatableSynchronizationContext();
        // The inventory takes the context that is current while it is made. Afterwards the former
        // one is back, and Add runs outside it.
        var inventory = WithContext(context, () => new DictionaryInventory<Thing>());
        inventory.Changed.Subscribe(arg => _told.Add(arg.ToString()));

        inventory.Add(new Thing(1, "a"));
        // The item is there at once; just the telling waits for the context's Update.
        Assert.Single(inventory.Items);
        Assert.Empty(_told);

        context.Update();
        Assert.Equal(["Add item:1a"], _told);
    }

    /// <summary>
    /// The arguments are the number held, the action, its item, the number left and the text told.
    /// Zero counts as empty: Add fills 0 but leaves 3 alone, and Remove takes away the 3 although
    /// its item says 5. A reset to 0 is told as an update.
    /// </summary>
    [Theory]
    [InlineData(0, InventoryItemChangedAction.Add, 5, 5, "Add item:5")]
    [InlineData(3, InventoryItemChangedAction.Add, 5, 3, null)]
    [InlineData(3, InventoryItemChangedAction.Remove, 5, 0, "Remove item:3")]
    [InlineData(0, InventoryItemChangedAction.Remove, 5, 0, null)]
    [InlineData(3, InventoryItemChangedAction.Update, 3, 3, "Update item:3")]
    [InlineData(3, InventoryItemChangedAction.Reset, 0, 0, "Update item:0")]
    public void AHolderOfANumberIsEmptyAtZero(int held, InventoryItemChangedAction action, int item, int left, string? told)
    {
        var holder = new ItemHolder<int>(held, synchronized: false);
        holder.Changed.Subscribe(arg => _told.Add(arg.ToString()));
        holder.Change(new InventoryItemChangedArg<int>(action, item), deferred: false);
        Assert.Equal(left, holder.Item);
        Assert.Equal(told is null ? [] : [told], _told);
    }

    [Fact]
    public void AProjectionFollowsItsSource()
    {
        var medals = new ItemHolder<int?>(synchronized: false);
        var shown = medals.Select(value => value ?? 0);
        var values = new List<string?>();
        using var subscription = shown.Changed.Subscribe(arg => values.Add(arg.ToString()));

        medals.Add(5);
        medals.Remove(default(int?));
        // The projection tells the first value as an update, not as an addition. Removing null
        // still empties the holder, and the observer gets the 5 that was shown before.
        Assert.Equal(["Update item:5", "Remove item:5"], values);
        Assert.Equal(0, shown.Item);
    }

    [Fact]
    public void AConditionKnowsItsItemAgainWhenItIsRemoved()
    {
        _inventory.Reset([new Thing(1, "yes"), new Thing(2, "yes")]);
        var holder = _inventory.GetItemHolder(thing => thing.Name == "yes");
        var told = new List<string?>();
        using var subscription = holder.Changed.Subscribe(arg => told.Add(arg.ToString()));

        // Both things match, and the update moves the holder to thing 2. Removing thing 1
        // therefore tells nothing, and removing thing 2 does.
        _inventory.Update(new Thing(2, "yes"));
        _inventory.Remove(1.ToIdentity());
        _inventory.Remove(2.ToIdentity());
        Assert.Equal(["Update item:2yes", "Remove item:2yes"], told);
    }

    [Fact]
    public void StepsGoAroundTheEnds()
    {
        _inventory.Reset([new Thing(1, "a"), new Thing(2, "b"), new Thing(3, "c")]);
        var cursor = _inventory.GetArrayHolder([1, 2, 3], 3);
        var seen = new List<string?>();
        using var subscription = cursor.Subscribe(thing => seen.Add(thing?.Name));

        cursor.MoveNext();
        _inventory.Update(new Thing(2, "unseen"));
        _inventory.Update(new Thing(1, "seen"));
        cursor.MovePrevious();
        // The cursor starts at thing 3 and tells it on subscribing. The next step wraps to 1, the
        // step back wraps to 3, and the update of 2 is not heard because the cursor is elsewhere.
        Assert.Equal(["c", "a", "seen", "c"], seen);
    }

    private static T WithContext<T>(SynchronizationContext context, Func<T> make)
    {
        var former = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        try
        {
            return make();
        }
        finally
        {
            // The former context returns even if make throws, so that later code on this thread
            // does not run with the wrong one.
            SynchronizationContext.SetSynchronizationContext(former);
        }
    }

    /// <summary>
    /// The identity comes from the number alone, while equality takes in the name, so "1a" and "1b"
    /// are two states of one item.
    /// </summary>
    private sealed record Thing(int Number, string Name) : IIdentifiable
    {
        public Identity Id => Number.ToIdentity();

        public override string ToString() => $"{Number}{Name}";
    }
}
