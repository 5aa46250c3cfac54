using GeneratedCommon.Data;

namespace PvCommon.Tests.Inventory;

public sealed class ItemChangedTests
{
    private readonly Shelf _first = new("a", "b");
    private readonly Shelf _second = new("c");
    private readonly List<string> _told = [];

    [Fact]
    public void PresentValuesComeFirstWhenAskedFor()
    {
        var changes = new ParallelItemChangedObservable<string>([_first, _second]);
        using (changes.Subscribe(Tell, invokeImmediately: true))
        {
            _second.Raise(ChangeType.StartBulkUpdate, null);
            _first.Raise(ChangeType.Remove, "a");
        }

        _first.Raise(ChangeType.Add, "d");
        Assert.Equal(["Add a", "Add b", "Add c", "StartBulkUpdate ", "Remove a"], _told);
    }

    [Fact]
    public void AStreamTellsOfChangesOnly()
    {
        using (_first.GetItemChanged().Subscribe(change => Tell(change.Type, change.Value)))
        {
            _first.Raise(ChangeType.Add, "d");
        }

        _first.Raise(ChangeType.Add, "e");
        Assert.Equal(["Add d"], _told);
    }

    [Fact]
    public void DisposingTwiceLeavesOtherSubscriptionsAlone()
    {
        var subscription = _first.GetItemChanged().Subscribe(Tell, false);
        _first.GetItemChanged().Subscribe(Tell, false);
        subscription.Dispose();
        subscription.Dispose();
        _first.Raise(ChangeType.Add, "d");
        Assert.Equal(["Add d"], _told);
    }

    private void Tell(ChangeType type, string? value) => _told.Add($"{type} {value}");

    private sealed class Shelf(params string[] values) : INotifyCollectionAddRemove<string>
    {
        public event Action<ChangeType, string?>? ItemChanged;

        public IEnumerable<string> Values => values;

        public void Raise(ChangeType type, string? value) => ItemChanged?.Invoke(type, value);
    }
}
