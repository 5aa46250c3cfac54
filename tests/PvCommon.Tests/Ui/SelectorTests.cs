/*
 * Checks how a selectable list turns clicks, double clicks and holds into events and selections.
 * Show places a list with the two models a and b and writes its events into a shared log; the
 * tests then click rows by their text and compare that log, the selection or the toggles. The
 * setup steps the loop before returning, because the rows must stand in place before the player
 * can hit them.
 */
using System.Collections.ObjectModel;
using PvCommon.Tests.Frame;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class SelectorTests
{
    private readonly Model _a = new(1, "a");
    private readonly Model _b = new(2, "b");
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly List<string> _events = [];

    public SelectorTests() => _player = new HeadlessPlayer(_loop);

    /// <summary>
    /// These two values mark the limit: after 27 frames the second click still counts as double,
    /// after 28 no longer. The third click starts anew, so it is never a second double click.
    /// </summary>
    [Theory]
    [InlineData(27, "click a, double a, click a")]
    [InlineData(28, "click a, click a, click a")]
    public void ASecondClickSoonAfterTheFirstIsADoubleClick(int framesBetween, string expected)
    {
        Show(new ListView { IsDoubleClickEnabled = true });
        _player.Click("a");
        _loop.Step(framesBetween);
        _player.Click("a");
        _loop.Step(framesBetween);
        _player.Click("a");
        Assert.Equal(expected, string.Join(", ", _events));
    }

    [Fact]
    public void AListWithHoldsTellsLongPressesFromClicks()
    {
        var list = Show(new ListView { IsHoldEnabled = true });
        _player.Click("a");
        var place = list.Items[0].RectTransform.WorldBounds.Center;
        // The button goes down here, stays down for 20 frames and is let go by the move without
        // buttons. A hold must not also end in a click.
        _player.MovePointer(place, PointerButtons.Primary);
        _loop.Step(20);
        _player.MovePointer(place);
        Assert.Equal(["click a", "hold a"], _events);
    }

    /// <summary>
    /// The third click meets b already selected: Single reports nothing more, while Multiple
    /// removes b again.
    /// </summary>
    [Theory]
    [InlineData(ItemsSelectionMode.None, "", "00")]
    [InlineData(ItemsSelectionMode.Single, "+a | +b -a", "01")]
    [InlineData(ItemsSelectionMode.Multiple, "+a | +b | -b", "00")]
    public void ClicksSelectAsTheModeSays(ItemsSelectionMode mode, string changes, string toggles)
    {
        var list = Show(new ListView { SelectionMode = mode });
        // Sets a toggle against what is expected later: in Single mode the list must switch it off
        // when b is selected. In the other modes the toggles stay off, even though a remains
        // selected in Multiple.
        list.Items[0].GetComponent<RowView>()!.IsOn = mode == ItemsSelectionMode.Single;
        var log = new List<string>();
        // One entry per event, with added elements before removed ones: "+b -a" is a single change
        // from a to b.
        list.SelectionChanged.Subscribe(e => log.Add(string.Join(' ', Texts('+', e.EventArgs.AddedItems).Concat(Texts('-', e.EventArgs.RemovedItems)))));
        list.Items[1].GetComponent<RowView>()!.Click.Subscribe(e => ((RowView)e.Sender!).IsOn = mode == ItemsSelectionMode.Single);
        _player.Click("a");
        _player.Click("b");
        _player.Click("b");
        Assert.Equal(changes, string.Join(" | ", log));
        Assert.Equal(toggles, string.Concat(list.Toggles.Select(static toggle => toggle.IsOn ? '1' : '0')));

        static IEnumerable<string> Texts(char sign, System.Collections.IEnumerable? items) =>
            items?.Cast<Model>().Select(model => sign + model.Text) ?? [];
    }

    [Fact]
    public void OnlyElementsOfTheListCanBeSelectedAndANewListBeginsWithoutASelection()
    {
        var list = Show(new ListView());
        list.SelectedItem = _a;
        // A refused element must leave the earlier selection as it was.
        Assert.Throws<ArgumentException>(() => list.SelectedItem = new Model(3));
        Assert.Same(_a, list.SelectedItem);
        list.DataContext = new[] { _b };
        Assert.Null(list.SelectedItem);
    }

    [Fact]
    public void AClickSelectsInASelectableListAndGivesTheViewsResult()
    {
        var models = new SelectableCollection<Model>([_a, _b], initialSelected: false);
        var list = Show(new ListView(), models);
        var results = new List<string>();
        using var subscription = list.SubscribeResult<string>(results.Add);
        // The rows give a string as their result, so a subscription for int must stay silent.
        list.ViewResultAsObservable<int>().Subscribe(_ => Assert.Fail("No row stands for a number."));
        _player.Click("b");
        // The click reaches the source collection itself, not just the list control.
        Assert.Same(_b, models.SelectedItem);
        Assert.Equal(["b"], results);
    }

    [Theory]
    [InlineData(ItemsSelectionMode.Single)]
    [InlineData(ItemsSelectionMode.Multiple)]
    public void AnElementThatItsClickRemovesIsNotSelected(ItemsSelectionMode mode)
    {
        // Gathers exceptions that would not reach the test by themselves, such as one raised while
        // the click is handled.
        using var reports = new UnhandledExceptions();
        var models = new ObservableCollection<Model> { _a, _b };
        var list = Show(new ListView { SelectionMode = mode }, models);
        // The model leaves the source during its own click, so selecting it afterwards would mean
        // an element that the list no longer has.
        list.ItemClicked.Subscribe<Model>(model => models.Remove(model));
        _player.Click("a");
        Assert.Equal([_b], models);
        Assert.Empty(list.SelectedItems);
        Assert.Empty(reports);
    }

    private T Show<T>(T list, object? source = null)
        where T : Selector
    {
        list.ContentPrefab = RowView.Template;
        Canvas.Create("page").Object.AddChild("list", RectTransform.Fill(), new VerticalLayoutGroup()).Object.AddComponent(list);
        // The handlers are attached before the source is set and before any click, so the log
        // misses nothing.
        list.ItemClicked.Subscribe<Model>(model => _events.Add("click " + model.Text));
        list.ItemDoubleClicked.Subscribe<Model>(model => _events.Add("double " + model.Text));
        list.ItemHeld.Subscribe<Model>(model => _events.Add("hold " + model.Text));
        list.DataContext = source ?? new[] { _a, _b };
        _loop.Step(3);
        return list;
    }
}
