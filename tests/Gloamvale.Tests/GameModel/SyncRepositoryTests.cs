using GeneratedCommon.Repository;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using PvCommon.Inventories;

namespace Gloamvale.Tests.Game;

public class SyncRepositoryTests
{
    private readonly SyncRepository _state = new();

    [Fact]
    public void ObserversSeeOneDifferenceAfterTheOther()
    {
        var seen = new List<(int, int?)>();
        _state.Gold.Changed.Subscribe(_ => throw new InvalidOperationException("the view"));
        _state.Gold.Changed.Subscribe(_ => seen.Add((_state.Gold.Item, _state.Medal.Item)));
        _state.Medal.Changed.Subscribe(_ => seen.Add((_state.Gold.Item, _state.Medal.Item)));

        _state.ChangeImmediate(SyncDifference.Update("Gold", 10), SyncDifference.Update<int?>("Medal", 5), SyncDifference.Add("Gold", 7));

        Assert.Equal([(10, null), (10, 5)], seen);
    }

    [Fact]
    public void DeferredDifferencesAreAppliedByEnumeratingAndToldByDisposing()
    {
        var told = 0;
        _state.Gold.Changed.Subscribe(_ => told++);
        var changes = _state.Reset([new SyncDataItem("Gold", InventoryItemChangedArg.Update(10)), new("Gold", InventoryItemChangedArg.Add(7))]);
        Assert.Equal(0, _state.Gold.Item);

        var notification = Assert.Single(changes.ToArray());
        Assert.Equal((10, 0), (_state.Gold.Item, told));

        notification.Dispose();
        Assert.Equal(1, told);
    }

    [Fact]
    public void ThePropertiesAreNumberedAsTheyAreSaved()
    {
        Assert.Same(_state.LatestRunDate, _state.GetChangeable<DateTimeOffset?>(SyncRepositoryProperties.LatestRunDate));
        Assert.Same(_state.StorehouseItems, _state.GetChangeable<Item>(SyncRepositoryProperties.StorehouseItems));
        Assert.Null(_state.GetChangeable<int>(SyncRepositoryProperties.Medal));
    }

    [Fact]
    public void AMistakeStopsTheChangesThatFollowIt()
    {
        var error = Assert.Throws<ArgumentException>(() =>
            _state.ChangeImmediate(SyncDifference.Update("Gold", 10), new("gold", null), SyncDifference.Update<int?>("Medal", 5)));

        Assert.Equal("gold property is not found.", error.Message);
        Assert.Equal((10, null), (_state.Gold.Item, _state.Medal.Item));
        Assert.Throws<InvalidCastException>(() => _state.ChangeImmediate(SyncDifference.Update("Medal", 5)));
    }

    [Fact]
    public void AResetIsToldWhenAllIsInPlace()
    {
        _state.ChangeImmediate(SyncDifference.Update("Gold", 10), SyncDifference.Add("StorehouseItems", new Item(1, 1, 1, null, false)));
        var seen = new List<string>();
        _state.Gold.Changed.Subscribe(_ => seen.Add($"gold {_state.Gold.Item}, {_state.DataVersion}"));
        _state.CurrentExpedition.Changed.Subscribe(_ => seen.Add("expedition"));
        _state.StorehouseItems.Changed.Subscribe(change => seen.Add($"{change.OldItems!.Count()} gone"));

        _state.Reset(new SyncResult { DataVersionInternal = 3, ShopLineupIds = [new(4), new(2), new(4)] });

        Assert.Equal(["gold 0, 3", "1 gone"], seen);
        Assert.Equal([new(4), new(2)], _state.ToSyncResult().ShopLineupIds!);
    }

    /// <summary>The positions of the fields are the file format.</summary>
    [Fact]
    public void TheStateOfANewGameHasItsPlaceInTheFile()
    {
        _state.SetVersion(1);

        var data = MessagePackSerializerFactory.Instance.SerializeToBytes(_state.ToSyncResult());

        var present = new[] { 0..5, 7..11, 14..30, 36..39, 41..42 }
            .SelectMany(range => Enumerable.Range(range.Start.Value, range.End.Value - range.Start.Value + 1))
            .Aggregate(0UL, (mask, position) => mask | (1UL << position));
        Assert.Equal($"CF{present:X16}", Convert.ToHexString(data, 0, 9));
        Assert.All(data[9..^1], value => Assert.True(value is 0 or 0xc2));
        Assert.Equal(1, data[^1]);
    }
}
