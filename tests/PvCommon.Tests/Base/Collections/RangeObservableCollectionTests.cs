using System.Collections.ObjectModel;
using System.Collections.Specialized;
using GeneratedCommon.Data;
using PvCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

public class RangeObservableCollectionTests
{
    public static TheoryData<Action<RangeObservableCollection<string>>, string, string> Changes => new()
    {
        { x => x.AddRange(["c", "d"]), "abacd", "Add cd" },
        { x => x.Reset(["c", "d"]), "cd", "Reset" },
        { x => x.RemoveIf(item => item == "a"), "b", "Remove aa" },
        { x => x.RemoveAll(), "", "Remove aba" },
        { x => ((IRangeCollection)x).Reset(new object[] { "c" }), "c", "Reset, Add c" },
        { x => x.Add("c"), "abac", "Add c" },

        // Through the general helpers, which have to know this collection.
        { x => ((ICollection<string>)x).AddRange(["c", "d"]), "abacd", "Add cd" },
        { x => ((ICollection<string>)x).Reset(["c", "d"]), "cd", "Reset" },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void ManyItemsAreAnnouncedOnce(Action<RangeObservableCollection<string>> change, string content, string announced)
    {
        var collection = new RangeObservableCollection<string> { "a", "b", "a" };
        var log = Listen(collection);

        change(collection);

        Assert.Equal(content, string.Concat(collection));
        Assert.Equal(announced, string.Join(", ", log));
    }

    [Fact]
    public void ALazySequenceIsReadOnce()
    {
        var collection = new RangeObservableCollection<object>();
        object? announced = null;
        collection.CollectionChanged += (_, e) => announced = e.NewItems![0];

        collection.AddRange(Enumerable.Range(0, 1).Select(_ => new object()));

        Assert.Same(collection[0], announced);
    }

    [Fact]
    public void ACollectionCanBeResetFromItself()
    {
        ICollection<int>[] collections = [
            new List<int> { 1, 2, 3 },
            new ObservableCollection<int> { 1, 2, 3 },
            new RangeObservableCollection<int> { 1, 2, 3 }];

        Assert.All(collections, collection =>
        {
            collection.Reset(collection.Where(x => x > 1));
            Assert.Equal([2, 3], collection);

            Assert.Throws<ArgumentNullException>(() => collection.Reset(null!));
            collection.AddRange(null);
            Assert.Equal([2, 3], collection);
        });
    }

    private static List<string> Listen(INotifyCollectionChanged collection)
    {
        var log = new List<string>();
        collection.CollectionChanged += (_, e) =>
            log.Add($"{e.Action} {string.Concat((e.NewItems ?? e.OldItems)?.Cast<string>() ?? [])}".Trim());
        return log;
    }
}
