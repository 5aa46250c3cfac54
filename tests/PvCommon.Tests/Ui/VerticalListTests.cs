/*
 * Checks that a virtualizing list shows just the rows in sight while it scrolls, changes its
 * source or meets rows of unexpected height. The constructor builds a view 400 wide and 800 high
 * over 10,000 lines of uneven height and steps the loop until the first rows stand. Tests move the
 * content through the scroll view or the pointer, step a frame and read Rows, which measures the
 * active row views afresh. AssertFilled compares those rows with the source and with the edges of
 * the view.
 */
using System.Collections.ObjectModel;
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class VerticalListTests
{
    private const float ViewHeight = 800;
    private const float Gap = 4;
    private const float Tolerance = 0.3f;

    private readonly FrameLoop _loop = Boot.Start();
    private readonly ObservableCollection<Line> _lines = new(Enumerable.Range(0, 10_000).Select(i => new Line(i, 20 + i * i % 181)));
    private readonly HeadlessPlayer _player;
    private readonly ScrollView _scroll;
    private readonly VirtualizingVerticalListView _list;

    public VerticalListTests()
    {
        _player = new(_loop);
        var view = Canvas.Create("scene").Object.AddChild("view", RectTransform.At(Alignment.MiddleCenter, 400, ViewHeight), new Image()).Object;
        var items = view.AddChild("items", RectTransform.Row(0, 0), new VirtualizingVerticalLayoutGroup { Spacing = Gap }).Object;
        _scroll = view.AddComponent(new ScrollView { Content = items.RectTransform });
        _list = items.AddComponent(new VirtualizingVerticalListView { ContentPrefab = Template.For("line", LineView.Create) });
        _list.DataContext = _lines;
        _loop.Step(2);
    }

    /// <summary>The shown rows from top to bottom, measured from the view's upper edge.</summary>
    private List<(Line Line, float Top, float Bottom)> Rows =>
    [
        .. from view in _list.Items
           where view.ActiveSelf
           let bounds = view.RectTransform.WorldBounds
           let top = _scroll.RectTransform.WorldBounds.Top - bounds.Top
           orderby top
           select ((Line)view.GetComponent<LineView>()!.DataContext!, top, top + bounds.Height),
    ];

    private Vector2 Middle => _scroll.RectTransform.WorldBounds.Center;

    /// <summary>
    /// The fixed seed makes each run scroll alike. Three of twelve draws act; in the other frames
    /// the list just carries on with the speed it has.
    /// </summary>
    [Fact]
    public void EveryFrameIsFilledWithJustTheRowsInSightHoweverTheListIsScrolled()
    {
        var (random, mostInSight) = (new Random(1), 0);
        for (var frame = 0; frame < 1500; frame++)
        {
            switch (random.Next(12))
            {
                case 0:
                    _scroll.VerticalNormalizedPosition = random.NextSingle();
                    break;
                case 1:
                    _scroll.Velocity = new(0, random.Next(-20_000, 20_000));
                    break;
                case 2:
                    _player.MovePointer(Middle, wheel: random.Next(-9, 10));
                    break;
            }

            _loop.Step();
            AssertFilled();
            mostInSight = Math.Max(mostInSight, Rows.Count);
        }

        // Hidden views count too. A new one may be made for a row that turns out not to fit.
        Assert.InRange(_list.Items.Count, mostInSight, mostInSight + 2);
    }

    /// <summary>
    /// A normalized position of 0 is the bottom and 1 the top. One frame has to be enough, although
    /// nearly all rows in between were never shown.
    /// </summary>
    [Fact]
    public void BothEndsAreReachedInOneJump()
    {
        _scroll.VerticalNormalizedPosition = 0;
        _loop.Step();
        Assert.Equal(_lines[^1], Rows[^1].Line);
        Assert.Equal(ViewHeight, Rows[^1].Bottom, Tolerance);

        _scroll.VerticalNormalizedPosition = 1;
        _loop.Step();
        Assert.Equal((_lines[0], 0), (Rows[0].Line, Rows[0].Top));
    }

    /// <summary>
    /// Halfway down, the rows above have not been measured yet. If their real heights moved the
    /// content when they come in, the held row would slip away from the pointer.
    /// </summary>
    [Fact]
    public void RowsStayUnderTheFingerWhileUnmeasuredOnesComeInAbove()
    {
        _scroll.VerticalNormalizedPosition = 0.5f;
        _player.MovePointer(Middle, PointerButtons.Primary);
        // Starts the drag at 20, so that each pass of the loop, from 50 on, moves the pointer by
        // exactly 30.
        _player.MovePointer(Middle - new Vector2(0, 20), PointerButtons.Primary);
        _loop.Step();
        for (var way = 50; way < 400; way += 30)
        {
            var held = Rows[1];
            _player.MovePointer(Middle - new Vector2(0, way), PointerButtons.Primary);
            _loop.Step();
            Assert.Equal(held.Top + 30, Rows.Single(x => x.Line == held.Line).Top, Tolerance);
        }
    }

    [Fact]
    public void ChangesOfTheSourceAndOfARowLeaveNoBlank()
    {
        _scroll.VerticalNormalizedPosition = 0.5f;
        _loop.Step();
        var first = Rows[0].Line;
        // The new number is the old count, 10,000, so number and index still agree.
        _lines.Add(new(_lines.Count, 50));
        _loop.Step();
        AssertFilled();
        // A longer list shifts what lies halfway, but by no more than one row.
        Assert.InRange(Rows[0].Line.Number - first.Number, 0, 1);

        // Shrinks the shown rows behind the list's back. Their heights no longer match their
        // lines, so AssertFilled cannot be used below; only the lower edge is checked, where a gap
        // of 4 may remain.
        foreach (var row in _list.Items.Where(x => x.ActiveSelf).ToList())
        {
            row.GetComponent<LayoutElement>()!.Height = new(Preferred: 10);
        }

        _loop.Step(2);
        Assert.True(Rows[^1].Bottom >= ViewHeight - Gap);

        _list.DataContext = null;
        // No step comes before this: an empty source takes effect at once.
        Assert.Equal((0, 0), (Rows.Count, _list.RectTransform.Height));
    }

    /// <summary>
    /// A row of 16 and its gap take 20, so 800 hold exactly 40 rows, with tops from 0 to 780. Lines
    /// were up to 200 high before, so a guess based on them would bring in too few rows for the
    /// single frame allowed.
    /// </summary>
    [Fact]
    public void RowsMuchLowerThanExpectedFillTheViewInTheirFirstFrame()
    {
        _list.DataContext = Enumerable.Range(0, 1000).Select(i => new Line(i, 16)).ToArray();
        _loop.Step();
        Assert.Equal(Enumerable.Range(0, 40).Select(i => 20f * i), Rows.Select(x => x.Top));
    }

    [Fact]
    public void ARowIsMeasuredWithTheWidthThatItWillHave()
    {
        // Four cells fit side by side, so six of them are two lines high.
        _list.DataContext = null;
        // The new row has nothing that reads Line.Height, so its height can come only from the
        // grid. The prefab is swapped while the list is empty, and the lines return afterwards.
        _list.ContentPrefab = Template.For("cells", static () =>
        {
            var row = new QuarnObject("cells", new RectTransform());
            row.AddComponent(new VerticalLayoutGroup());
            var grid = row.AddChild("grid", new RectTransform(), new GridLayoutGroup()).Object;
            Enumerable.Range(0, 6).ToList().ForEach(_ => grid.AddChild("cell", new RectTransform(), new Image()));
            return row.AddComponent(new CommonView());
        });
        _list.ViewHolder.TrimExcess();
        _list.DataContext = _lines;
        _loop.Step();

        // Two lines of cells make 200. Four rows with three gaps make 812 and fill the view, so a
        // fifth is not measured. A row measured too narrow would have more lines of cells and a
        // greater height.
        Assert.Equal([200, 200, 200, 200], _list.HeightCache.Values);
    }

    /// <summary>
    /// The source holds one and the same object a hundred times, so a view looked up by its element
    /// would serve for all of them. Each row takes 96 + 4 = 100, so steps of 100 bring the same
    /// eight tops every time.
    /// </summary>
    [Fact]
    public void EqualElementsHaveAViewEach()
    {
        _list.DataContext = Enumerable.Repeat(new Line(0, 96), 100).ToArray();
        for (var position = 0; position < 2000; position += 100)
        {
            _scroll.Content!.AnchoredPosition = new(0, position);
            _loop.Step();
            Assert.Equal([0, 100, 200, 300, 400, 500, 600, 700], Rows.Select(x => x.Top));
        }
    }

    /// <summary>
    /// Needs _lines as the source and at least one shown row.
    /// </summary>
    private void AssertFilled()
    {
        var rows = Rows;
        // Starts at the first shown number and demands its direct successors, so a skipped,
        // doubled or misplaced row fails.
        Assert.Equal(_lines.Skip(rows[0].Line.Number).Take(rows.Count), rows.Select(x => x.Line));
        Assert.All(rows, x => Assert.Equal(x.Line.Height, x.Bottom - x.Top, Tolerance));
        Assert.All(rows.Zip(rows.Skip(1)), x => Assert.Equal(x.First.Bottom + Gap, x.Second.Top, Tolerance));
        // Beyond either end a blank is allowed, so the edges count only within the normal range.
        if (_scroll.VerticalNormalizedPosition is >= 0 and <= 1)
        {
            // The upper edge has to cut the first row or the gap below it. This fails both for a
            // blank at the top and for a row left over above; the next line does the same at the
            // lower edge.
            Assert.InRange(0, rows[0].Top - Tolerance, rows[0].Bottom + Gap + Tolerance);
            Assert.InRange(ViewHeight, rows[^1].Top - Tolerance, rows[^1].Bottom + Gap + Tolerance);
        }
    }

    private sealed record Line(int Number, float Height);

    private sealed class LineView : CommonView
    {
        public static LineView Create()
        {
            var row = new QuarnObject("line", new RectTransform());
            // Has to be there before data arrives, because SetData takes the element for granted.
            row.AddComponent(new LayoutElement());
            return row.AddComponent(new LineView());
        }

        protected override void SetData(object? data) => Object.GetComponent<LayoutElement>()!.Height = new(Preferred: (data as Line)?.Height);
    }
}
