/*
 * Sends random changes of one object tree to a second one as bytes and checks that both stay
 * equal. The source reports the path of each change, the paths gather in a queue, and once a round
 * just these parts are written and read into the copy. Two views on the copy, one of its stock and
 * one of its title, must follow from the reading alone. Farm supplies the tree, the random changes
 * and the matching write and read methods.
 */
using GeneratedCommon.CommonTypes;
using GeneratedCommon.Perf.Serialization;
using PvCommon.Inventories;
using PvCommon.Tests.Records.Fast;

namespace PvCommon.Tests.Inventory;

public sealed class HierarchyTests
{
    /// <summary>
    /// These numbers are the first index of a path. ChangeAtRandom, WriteImpl and ReadImpl must
    /// agree on them.
    /// </summary>
    private const int Name = 0;
    private const int Grid = 1;
    private const int Stock = 2;

    [Fact]
    public void AStreamOfChangesKeepsASecondTreeAndItsViewsEqual()
    {
        var (source, copy, changed, random) = (new Farm(), new Farm(), new IndexesQueue(), new Random(1));
        using var collecting = source.Subscribe((_, path) => changed.Add(path), invokeImmediately: false);
        var seenStock = new DictionaryInventory<Crop>(synchronized: false);
        using var following = copy.GetInventory(new Indexes(Stock), static farm => farm.Crops, rank: 2).Changed.Subscribe(change =>
        {
            // A new key comes as an update.
            seenStock.Change(change.Action == InventoryItemChangedAction.Update && seenStock.GetItem(((IIdentifiable)change.Item!).Id) is null
                ? InventoryItemChangedArg.Add(change.Item)
                : change, deferred: false);
        });
        // No farm has this title, so the first comparison holds only if the subscription has set
        // the name.
        var seenName = "unseen";
        using var naming = copy.GetObservable(new Indexes(Name), static farm => farm.Title).GetItemHolder().Changed
            .Subscribe(change => seenName = change.Action == InventoryItemChangedAction.Remove ? null : change.Item);

        for (var round = 0; round < 500; round++)
        {
            // A round makes zero to seven changes, so an empty queue has to work as well.
            for (var left = random.Next(8); left > 0; left--)
            {
                source.ChangeAtRandom(random);
            }

            var parser = new Parser(FastBytes.Of((ref f) => source.Write(changed, ref f)));
            // What has been written must leave the queue, or the next round would send it again.
            changed.Clear();
            copy.Read(ref parser);
            // Nothing may remain in the parser: the reader has to take exactly the bytes that the
            // writer made.
            Assert.Equal((source.Title, 0), (seenName, parser.Remaining));
            Assert.Equal(source.Rows!.Select(static row => row.Value), copy.Rows!.Select(static row => row.Value));
            // Both sides are sorted, as the map and the inventory need not list their crops in the
            // same order.
            Assert.Equal(source.Crops!.Select(static entry => entry.Value!.Amount).Order(), seenStock.Items.Select(static crop => crop.Amount).Order());
        }
    }

    private sealed class Farm : HierarchicalBindableBase<Farm>
    {
        /// <summary>
        /// These are fields because the read and write methods pass them by ref or out, which a
        /// property does not allow.
        /// </summary>
        public string? Title;
        public Array<int>[]? Rows = [new(new int[3]), new(new int[3])];
        public Map<int, Crop>? Crops = [];

        public void ChangeAtRandom(Random random)
        {
            // There are just five keys, from 0 to 80,000, so many changes meet a key that is
            // already in use.
            var (key, row, column, number) = (random.Next(5) * 20_000, random.Next(2), random.Next(3), random.Next());
            switch (random.Next(20))
            {
                // Each case changes the data first and then reports the path. Out of 20 draws, one
                // replaces the map and reports the whole tree, three set the title, two a row,
                // five a single cell, three remove a crop and six set one.
                case 0: Crops = []; Change(); break;
                case < 4: Title = number % 3 == 0 ? null : $"{number}"; Change(Name); break;
                case < 6: Rows![row] = new([number, 0, 1]); Change(Grid, row); break;
                case < 11: Rows![row].Value![column] = number; Change(Grid, row, column); break;
                // The path is reported even if the key was absent, so the stream can name a crop
                // that neither tree has.
                case < 14: Crops!.Remove(key); Change(Stock, key); break;
                default: Crops![key] = new Crop(key, number); Change(Stock, key); break;
            }
        }

        /// <summary>
        /// Shift drops the index matched here, so that the next level sees the rest of the path.
        /// The blocks must keep the order of ReadImpl, because several can match at once.
        /// </summary>
        protected override void WriteImpl(Indexes i, ref Formatter f)
        {
            if (i.Match(Name))
            {
                f.Write(Title);
            }

            if (i.Match(Grid))
            {
                f.WriteArray<Array<int>, Array<int>.Shapes>(ref Rows, i.Shift());
            }

            if (i.Match(Stock))
            {
                f.WriteMap<Crop, Crop.Shapes>(ref Crops, i.Shift());
            }
        }

        protected override void ReadImpl(Indexes i, ref Parser p)
        {
            if (i.Match(Name))
            {
                p.Read(out Title);
            }

            if (i.Match(Grid))
            {
                p.ReadArray<Array<int>, Array<int>.Shapes>(ref Rows, i.Shift());
            }

            if (i.Match(Stock))
            {
                p.ReadMap<Crop, Crop.Shapes>(ref Crops, i.Shift());
            }
        }
    }
}
