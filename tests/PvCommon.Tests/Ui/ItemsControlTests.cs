/*
 * Checks how list controls turn a source collection into row views and keep them right while the
 * source changes, is replaced or goes away. Most tests put a list on the page through Show, change
 * the models and compare the active child objects with the source. Models count their attachments,
 * which shows whether a row was kept, reused or let go. Hidden rows may stay among the children
 * for later use, so the number of views and the number of shown rows are checked separately.
 */
using System.Collections.ObjectModel;
using System.Collections.Specialized;
using GeneratedCommon.Data;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class ItemsControlTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly QuarnObject _page = Canvas.Create("page").Object;

    [Fact]
    public void AListOfFiveHundredRowsFollowsEveryChangeWhileItScrolls()
    {
        var scroll = _page.AddChild("scroll", RectTransform.At(Alignment.MiddleCenter, 600, 900), new Image()).Object.AddComponent<ScrollView>();
        scroll.Object.AddComponent<Mask>();
        var content = scroll.Object.AddChild("rows", RectTransform.Row(0, 0), new VerticalLayoutGroup { FitsHeight = true });
        scroll.Content = content.RectTransform;
        var list = content.Object.AddComponent(new SortedSelector { ContentPrefabs = [RowView.Template] });
        var models = new ObservableCollection<Model>(Enumerable.Range(0, 500).Select(static id => new Model(id, $"Row {id}")));
        list.DataContext = models;
        var player = new HeadlessPlayer(_loop);
        _loop.Step(2);
        var random = new Random(1);
        // Collects the models used in the loop, so that the end of the test can also check that
        // those which left the list are detached.
        var everyone = models.ToList();
        for (var change = 0; change < 300; change++)
        {
            // Both places are drawn before the change, while the list still has its old length.
            var (place, target) = (random.Next(models.Count), random.Next(models.Count));
            var added = new Model(1000 + change, $"Row {1000 + change}");
            // Only some changes put this model into the list; in the others it must simply remain
            // unattached.
            everyone.Add(added);
            switch (change % 5)
            {
                case 0:
                    models.Insert(place, added);
                    break;
                case 1:
                    models.RemoveAt(place);
                    break;
                case 2:
                    models[place] = added;
                    break;
                case 3:
                    // The replacement has the same id but another text and is a new object, so a
                    // row that is matched by id alone would show the old text.
                    models[place] = new Model(models[place].Id.AsInt(), $"Row {models[place].Id} again");
                    everyone.Add(models[place]);
                    break;
                default:
                    models.Move(place, target);
                    break;
            }

            // The wheel turns one way for the first 150 changes and back for the rest, so rows
            // change at both ends of the visible part.
            player.MovePointer(default, wheel: change < 150 ? -3 : 3);
            Assert.Equal(models.Select(static model => model.Text), ShownRows(list));
            if (change % 50 == 0)
            {
                _loop.Step();
                // The first drawn text tells where the visible part begins; the other drawn texts
                // must be the models that follow it without a gap.
                var first = player.Texts[0];
                var start = models.Select(static model => model.Text).ToList().IndexOf(first);
                Assert.Equal(models.Skip(start).Take(player.Texts.Count).Select(static model => model.Text), player.Texts);
            }
        }

        // Hidden rows stand between the shown ones now, and come back elsewhere.
        for (var i = 0; i < 100; i++)
        {
            models.RemoveAt(random.Next(models.Count));
        }

        for (var i = 0; i < 50; i++)
        {
            models.Insert(random.Next(models.Count), new Model(5000 + i, $"Row {5000 + i}"));
        }

        Assert.Equal(models.Select(static model => model.Text), ShownRows(list));
        // The 50 models inserted last are not in the collected list, so the current ones are added
        // to the check.
        Assert.All(everyone.Concat(models), model => Assert.Equal(models.Contains(model), model.IsAttached));
        // The loop inserts and removes 60 models each and ends at 500; then 100 go and 50 come,
        // leaving 450. At least 500 views therefore means that hidden ones are kept, and at most
        // 510 that insertions reuse them.
        Assert.InRange(list.Items.Count, 500, 510);
    }

    [Fact]
    public void AListIsNeverDrawnWithoutItsContents()
    {
        var player = new HeadlessPlayer(_loop);
        _loop.Step();
        // The list is created from posted work while the loop runs, and its row has to be drawn in
        // that same step.
        TaskHelper.Post(() =>
        {
            var list = _page.AddChild("list", RectTransform.Fill(), new ListView { ContentPrefab = RowView.Template });
            list.DataContext = new[] { new Model(1, "a") };
        });
        _loop.Step();
        Assert.Equal(["a"], player.Texts);
    }

    [Fact]
    public void RowsThatStayKeepTheirViewsAndNewOnesReuseTheOthers()
    {
        var (a, b, c, d) = (new Model(1, "a"), new Model(2, "b"), new Model(3, "c"), new Model(4, "d"));
        var models = new RangeObservableCollection<Model> { a, b, c };
        var list = Show(new ListView { ContentPrefab = RowView.Template, CollectionResetMode = CollectionResetMode.ResetIfDataContextChanged }, models);
        // A copy is needed, since the list's own collection may change with the reset.
        var views = list.Items.ToArray();

        models.Reset([b, d, a]);

        Assert.Equal(views, list.Items);
        // The rows that stay keep their places, so the order is a, b, d although the source now
        // says b, d, a. The view of c serves d.
        Assert.Equal(["a", "b", "d"], ShownRows(list));
        // One attachment each shows that a and b were never let go and taken up again.
        Assert.Equal((1, 1, false), (a.Attachments, b.Attachments, c.IsAttached));
    }

    /// <summary>
    /// Two rows are removed one after the other. Recycling keeps both views hidden, ClearWhenEmpty
    /// keeps them until the last element goes, and Clear destroys each at once.
    /// </summary>
    [Theory]
    [InlineData(ItemRecyclingMode.Recycling, 2, 2)]
    [InlineData(ItemRecyclingMode.ClearWhenEmpty, 2, 0)]
    [InlineData(ItemRecyclingMode.Clear, 1, 0)]
    public void HiddenRowsWaitAsLongAsTheModeSays(ItemRecyclingMode mode, int afterFirst, int afterLast)
    {
        var models = new ObservableCollection<Model> { new(1), new(2) };
        var list = Show(new ListView { ContentPrefab = RowView.Template, ItemRecyclingMode = mode }, models);
        models.RemoveAt(0);
        Assert.Equal(afterFirst, list.Items.Count);
        models.RemoveAt(0);
        Assert.Equal(afterLast, list.Items.Count);
        // The child objects must go too, not just the entries in the list.
        Assert.Equal(afterLast, list.Transform.Children.Count);
    }

    [Fact]
    public void ChangesFromAnotherThreadArriveUnlessTheListHasBeenReplaced()
    {
        var (former, current) = (new ObservableCollection<Model>(), new ObservableCollection<Model>());
        var list = Show(new ListView { ContentPrefab = RowView.Template }, former);
        AddElsewhere(former, new Model(1, "late"));
        // The first change is still waiting for the loop when the source is replaced, so it must
        // be dropped on arrival.
        list.DataContext = current;
        AddElsewhere(current, new Model(2, "new"));
        Assert.Empty(ShownRows(list));
        _loop.Step(2);
        Assert.Equal(["new"], ShownRows(list));

        static void AddElsewhere(ObservableCollection<Model> models, Model model)
        {
            var thread = new Thread(() => models.Add(model));
            thread.Start();
            // Waiting for the thread fixes the order: the change is complete before the test goes
            // on.
            thread.Join();
        }
    }

    [Fact]
    public void SettingTheSameListAgainBuildsItAnewAndADestroyedListLetsItGo()
    {
        var models = new WatchedList { new(1, "a") };
        var list = Show(new ListView { ContentPrefab = RowView.Template }, models);
        var rebuilds = 0;
        // Subscribed after the first build, so only the two assignments below are counted.
        list.ItemsSourceChanged.Subscribe(() => rebuilds++);
        list.DataContext = models;
        list.DataContext = models;
        // Each assignment attaches the model once more, and the first attachment, made in Show, is
        // subtracted. A single handler means that each rebuild also removed the former one.
        Assert.Equal((2, 2, 1), (rebuilds, models[0].Attachments - 1, models.Handlers));

        list.Object.Destroy();
        Assert.Equal((false, 0), (models[0].IsAttached, models.Handlers));
    }

    [Fact]
    public void TogglesFollowTheSelectionOfTheList()
    {
        var models = new SelectableCollection<Model>([new(1), new(2), new(3)], initialSelected: true);
        var list = Show(new ListView { ContentPrefab = RowView.Template }, models);
        var rows = list.Items.Select(static view => view.GetComponent<RowView>()!).ToArray();
        Assert.Equal([true, false, false], rows.Select(static row => row.IsOn));

        models.SelectedIndex = 2;
        Assert.Equal([false, false, true], rows.Select(static row => row.IsOn));
        ((ISelectableCollection)models).SelectedItem = new Model(4);
        // An element that is not in the collection clears the selection here and raises no
        // exception.
        Assert.Null(models.SelectedItem);
        Assert.Equal([false, false, false], rows.Select(static row => row.IsOn));
    }

    [Fact]
    public void ATemplateAddedLaterServesItsElements()
    {
        var plain = new Template("Plain", static () => new QuarnObject("Plain", RectTransform.Fill()));
        var list = ItemsControl.AddComponent(_page, _page, plain, [], ItemRecyclingMode.Clear);
        _loop.Step();
        list.DataContext = new object[] { new Model(1) };
        // Empties the list, so that the next source gets its views after the second template has
        // been added.
        list.DataContext = null;
        list.AddPrefab(RowView.Template);
        // The row's view names Model as its data type and so gets the model; the text is left to
        // the plain template.
        list.DataContext = new object[] { new Model(1), "text" };
        Assert.Equal(["Row", "Plain"], list.Items.Select(static view => view.Name));
    }

    /// <summary>
    /// Reads the rows in the order of the child objects and skips inactive ones, which are waiting
    /// for reuse.
    /// </summary>
    private static IEnumerable<string> ShownRows(ItemsControl list) =>
        list.Transform.Children.Where(static row => row.Object.ActiveSelf).Select(static row => row.Object.GetComponent<RowView>()!.Label.Content);

    private T Show<T>(T list, object source)
        where T : ItemsControl
    {
        _page.AddChild("list", RectTransform.Fill(), list);
        list.DataContext = source;
        _loop.Step(2);
        return list;
    }

    /// <summary>
    /// Keeps no handlers and raises no events; it only counts additions less removals, so a
    /// subscription left behind shows as a number above zero.
    /// </summary>
    private sealed class WatchedList : Collection<Model>, INotifyCollectionChanged
    {
        public int Handlers { get; private set; }

        public event NotifyCollectionChangedEventHandler? CollectionChanged
        {
            add => Handlers++;
            remove => Handlers--;
        }
    }
}
