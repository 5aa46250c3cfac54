using System.Collections.ObjectModel;
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class CursorTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly QuarnObject _view;
    private readonly Template _cell;
    private ICursorControl _control = null!;

    /// <summary>Three columns and three rows fit into the view.</summary>
    public CursorTests()
    {
        _player = new(_loop);
        _view = Canvas.Create("scene").Object.AddChild("view", RectTransform.At(Alignment.MiddleCenter, 300, 300), new Mask()).Object;
        _cell = Template.For("cell", () =>
        {
            var cell = new QuarnObject("cell", new RectTransform());
            cell.AddComponent(new Selectable());
            return cell.AddComponent(new Cell(() => _control));
        });
    }

    private object? Selected => _loop.World.Events.Selected?.GetComponent<Cell>()!.DataContext;

    private IEnumerable<object?> SwitchedOn => _view.GetComponentsInChildren<Cell>().Where(x => x.IsOn).Select(x => x.DataContext);

    [Theory]
    [InlineData(Axis.Horizontal, Cursor.RotateType.Stop, 5, 1, 0, 5, "Right 3 2")]
    [InlineData(Axis.Horizontal, Cursor.RotateType.Roll, 5, 9, 0, 3, "Right 11 2")]
    [InlineData(Axis.Horizontal, Cursor.RotateType.Stop, 4, 0, 1, 4, "Down 2 1")]
    [InlineData(Axis.Horizontal, Cursor.RotateType.Roll, 0, 0, -1, 6, "Up -1 2")]
    [InlineData(Axis.Horizontal, Cursor.RotateType.Roll, 6, -1, 0, 6, "Left -1 0")]
    [InlineData(Axis.Vertical, Cursor.RotateType.Roll, 4, 1, 0, 1, "Right 2 1")]
    [InlineData(Axis.Vertical, Cursor.RotateType.Stop, 3, 1, 0, 6, null)]
    public void AmongSevenItemsAStepStopsOrRollsAtTheEdge(Axis axis, Cursor.RotateType edge, int from, int x, int y, int to, string? overflow)
    {
        var grid = new GridLayoutGroup { StartAxis = axis, Constraint = GridConstraint.FixedColumnCount, ConstraintCount = 3 };
        var holder = new GridCursorHolder(grid, new() { RotateTypeX = edge, RotateTypeY = edge }, from, 7);
        var (told, heard) = (from, (string?)null);
        holder.IndexChanged.Subscribe(index => told = index);
        holder.Cursor.Overflow.Subscribe(e => heard = $"{e.Dir} {e.NewIndex} {e.MaxIndex}");

        holder.AddCursor(Axis.Horizontal, x);
        holder.AddCursor(Axis.Vertical, y);

        Assert.Equal((to, to, overflow), (holder.Index, told, heard));
    }

    [Fact]
    public void EachKeyMovesOneCellOfAFlexibleGridAndTheCursorSurvivesItsItem()
    {
        var items = _view.AddChild("items", RectTransform.Fill(), new PvGridLayoutGroup()).Object;
        _control = items.AddComponent(new GridListViewWithCursor { ContentPrefab = _cell });
        var numbers = new ObservableCollection<object>(Enumerable.Range(0, 8).Cast<object>());
        List<int> told = [];
        _control.Cursor.CursorChanged.Subscribe(e => told.Add(e.Index));
        _control.SetDataContext(numbers);
        _loop.Step(3);

        Walk((Key.Right, 1), (Key.Down, 4), (Key.Right, 5), (Key.Down, 5), (Key.Left, 4), (Key.Down, 7));
        numbers.RemoveAt(7);
        _loop.Step(2);
        Assert.Equal([0, 1, 4, 5, 4, 7, 6], told);
        Assert.Equal([6], SwitchedOn);

        _control.ShowsCursor = false;
        _control.AddCursorY(-1);
        Assert.Equal((3, null), (told[^1], Selected));
        Assert.Empty(SwitchedOn);
    }

    [Fact]
    public void ALongGridScrollsWithItsCursor()
    {
        var items = _view.AddChild("items", RectTransform.Row(0, 0), new UniformGridLayoutGroup { ChildAlignment = Alignment.MiddleCenter }).Object;
        _view.AddComponent(new ScrollView { Content = items.RectTransform });
        var list = items.AddComponent(
            new VirtualizingGridListViewWithCursor { ContentPrefab = _cell, RotateControl = { RotateTypeY = Cursor.RotateType.Roll } });
        _control = list;
        list.SetDataContext(Enumerable.Range(0, 3000).Cast<object>().ToArray(), new(1, 0));
        _loop.Step(3);

        Walk([.. Enumerable.Range(1, 12).Select(row => (Key.Down, 3 * row + 1))]);
        Assert.Equal(1000, list.ScrollPosition.Y, 0.1f);
        list.SetCursor(1);
        _loop.Step(15);
        Walk((Key.Up, 2998), (Key.Left, 2997), (Key.Down, 0));

        // There and back before the scroll has begun.
        list.AddCursorY(-1);
        list.AddCursorY(1);
        _loop.Step(15);
        Assert.Equal(0, Selected);
        Assert.Equal(0, list.ScrollPosition.Y, 0.1f);
        Assert.InRange(list.Items.Count, 9, list.ItemsInPage);
    }

    private void Walk(params (Key Key, int Expected)[] steps)
    {
        foreach (var (key, expected) in steps)
        {
            _player.Press(key);
            _loop.Step(15);
            Assert.Equal(expected, Selected);
            Assert.Equal([expected], SwitchedOn);
            var offset = _loop.World.Events.Selected!.RectTransform.WorldBounds.Center - _view.RectTransform.WorldBounds.Center;
            Assert.True(Vector2.LessThanAll(Vector2.Abs(offset), new(101)), $"Cell {expected} is out of sight.");
        }
    }

    /// <summary>Steps the cursor for each direction, as the owner of a list would.</summary>
    private sealed class Cell(Func<ICursorControl> getControl) : CommonView, IToggleContent, IMoveHandler
    {
        public bool IsOn { get; set; }

        public void OnMove(MoveDirection direction)
        {
            // Had the engine moved the selection already, this would be the second step.
            Assert.Same(Object, Object.World.Events.Selected);
            getControl().AddCursorX(direction switch { MoveDirection.Left => -1, MoveDirection.Right => 1, _ => 0 });
            getControl().AddCursorY(direction switch { MoveDirection.Up => -1, MoveDirection.Down => 1, _ => 0 });
        }
    }
}
