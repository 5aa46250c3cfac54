/*
 * Checks a grid list that makes views only for the lines near the visible part of a long source.
 * The constructor builds a masked scroll view around a grid of four columns; each test then sets a
 * source, moves the content and steps the loop so that the list can catch up. Cells are found by
 * their index in the source, and line and column follow from dividing it by four.
 */
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class GridListTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly ScrollView _scroll;
    private readonly VirtualizingGridListView _list;

    /// <summary>Four columns and three rows fit into the view.</summary>
    public GridListTests()
    {
        // Four cells and three gaps take 430 of the 440 units of width; three cells and two gaps
        // take 320 of the 330 of height.
        var view = Canvas.Create("scene").Object.AddChild("view", RectTransform.At(Alignment.MiddleCenter, 440, 330), new Mask()).Object;
        var items = view.AddChild("items", RectTransform.Row(0, 0), new UniformGridLayoutGroup
        {
            CellSize = new Vector2(100),
            Spacing = new Vector2(10),
            Constraint = GridConstraint.FixedColumnCount,
            ConstraintCount = 4,
        }).Object;
        _scroll = view.AddComponent(new ScrollView { Content = items.RectTransform });
        _list = items.AddComponent(new VirtualizingGridListView { ContentPrefab = Template.For("cell", static () => new QuarnObject("cell", new RectTransform()).AddComponent(new CommonView())) });
        _loop.Step(2);
    }

    /// <summary>
    /// Indices that have a view now, in rising order; 400 is the size of the largest source used
    /// here.
    /// </summary>
    private int[] Seen => [.. Enumerable.Range(0, 400).Where(i => _list.GetCellView(i) is not null)];

    [Fact]
    public void OnlyLinesNearTheViewHaveViewsAndTheyStandWhereTheyBelong()
    {
        // Element 1 is null and must get no view, while its place in the grid stays empty.
        _list.DataContext = Enumerable.Range(0, 400).Select(static i => i == 1 ? null : (object)i).ToArray();
        _loop.Step(2);
        Assert.Equal(Enumerable.Range(0, 9 * 4).Except([1]), Seen);
        // 400 elements make 100 lines of 110 each, less the gap after the last one: 10990.
        Assert.Equal(100 * 110 - 10, _list.ItemsContainerTransform.Height);

        // Row 50 comes to the upper edge: three lines before it and five after the last one that fits keep views.
        _scroll.Content!.AnchoredPosition = new Vector2(0, 50 * 110);
        _loop.Step(3);
        Assert.Equal(Enumerable.Range(47 * 4, 9 * 4), Seen);
        var cell = _list.GetCellView(50 * 4 + 2)!.RectTransform;
        Assert.Equal(new Vector2(220 + 50, -(50 * 110 + 50)), cell.AnchoredPosition);
        Assert.Equal(36, _list.Items.Count);
    }

    [Fact]
    public void CellsThatComeInTwoFramesBeforeALayoutAllGetTheirPlaces()
    {
        _list.DataContext = Enumerable.Range(0, 400).Cast<object>().ToArray();
        _loop.Step(2);
        Scroll(4);
        Scroll(40);
        Scroll(4);
        // The earlier scrolls happen before any frame; this one is posted, so that it comes while
        // the loop runs.
        TaskHelper.Post(() => Scroll(8));
        _loop.Step(2);
        Assert.All(Seen, i => Assert.Equal(-(i / 4 * 110 + 50), _list.GetCellView(i)!.RectTransform.AnchoredPosition.Y));

        void Scroll(int row)
        {
            _scroll.Content!.AnchoredPosition = new Vector2(0, row * 110);
            _list.UpdateItems();
        }
    }

    [Fact]
    public void AHigherViewFillsUpAtBothEnds()
    {
        _list.DataContext = Enumerable.Range(0, 400).Cast<object>().ToArray();
        _scroll.Content!.AnchoredPosition = new Vector2(0, 50 * 110);
        _loop.Step(3);
        _list.MarginCount = 5;
        _list.UpdateItems();
        Assert.Equal(Enumerable.Range(45 * 4, 13 * 4), Seen);
    }

    [Fact]
    public void NewItemsBeginAtTheStart()
    {
        _list.DataContext = Enumerable.Range(0, 400).Cast<object>().ToArray();
        _scroll.Content!.AnchoredPosition = new Vector2(0, 50 * 110);
        _loop.Step(3);
        _list.DataContext = Enumerable.Range(0, 25).Cast<object>().ToArray();
        _loop.Step(3);
        // 25 elements fill six lines and one cell of a seventh, so they all have views once the
        // list is back at the top.
        Assert.Equal(Enumerable.Range(0, 25), Seen);
        Assert.Equal(0, _scroll.Content.AnchoredPosition.Y, 0.01f);
    }
}
