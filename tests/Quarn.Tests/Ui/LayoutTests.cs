namespace Quarn.Tests.Ui;

public sealed class LayoutTests
{
    private readonly FrameLoop _loop = new();
    private readonly QuarnObject _page = Canvas.Create("Page").Object;

    [Fact]
    public void AColumnGivesTextsTheirHeightAndTheRestToWhoeverIsFlexible()
    {
        var column = _page.AddChild("Column", RectTransform.At(Alignment.UpperLeft, 100, 300), new VerticalLayoutGroup { Padding = new Edges(10), Spacing = 5 });
        var text = column.Object.AddChild("Text", new RectTransform(), new Text { Content = "the old gate", FontSize = 20 });
        var fixedSize = new QuarnObject("Fixed", RectTransform.At(Alignment.MiddleCenter, 7, 40), column.Object).RectTransform;
        var rest = column.Object.AddChild("Rest", new RectTransform(), new LayoutElement { Height = new LayoutSize(Flexible: 1) }).RectTransform;
        _loop.Step();

        Assert.Equal(new Rect(-350, 582, 80, 48), text.RectTransform.WorldBounds);
        Assert.Equal(new Rect(-350, 537, 80, 40), fixedSize.WorldBounds);
        Assert.Equal(new Rect(-350, 350, 80, 182), rest.WorldBounds);

        text.Content = "gate";
        fixedSize.Object.ActiveSelf = false;
        _loop.Step();
        Assert.Equal(new Rect(-350, 350, 80, 251), rest.WorldBounds);
    }

    [Fact]
    public void AGroupGrowsWithNestedGroupsAndTheirTexts()
    {
        var list = _page.AddChild("List", RectTransform.Row(0, 0), new VerticalLayoutGroup { FitsHeight = true, Spacing = 10 });
        for (var i = 0; i < 3; i++)
        {
            var row = list.Object.AddChild("Row", new RectTransform(), new HorizontalLayoutGroup());
            new QuarnObject("Icon", RectTransform.At(Alignment.MiddleLeft, 40, 40), row.Object);
            row.Object.AddChild("Text", new RectTransform(), new Text { Content = new string('灯', i * 50), FontSize = 20 });
        }

        _loop.Step();
        Assert.Equal([40, 48, 72], list.Transform.Children.Select(row => ((RectTransform)row).Height));
        Assert.Equal(180, list.RectTransform.Height);
    }

    [Theory]
    [InlineData(Corner.UpperLeft, Axis.Horizontal, "0,0 110,0 220,0 0,60 110,60")]
    [InlineData(Corner.UpperRight, Axis.Horizontal, "220,0 110,0 0,0 220,60 110,60")]
    [InlineData(Corner.LowerLeft, Axis.Vertical, "0,60 0,0 110,60 110,0 220,60")]
    public void AGridFillsItsCellsFromItsCorner(Corner corner, Axis axis, string places)
    {
        var grid = _page.AddChild("Grid", RectTransform.At(Alignment.UpperLeft, 320, 110), new GridLayoutGroup
        {
            CellSize = new(100, 50),
            Spacing = new(10, 10),
            StartCorner = corner,
            StartAxis = axis,
        });
        for (var i = 0; i < 5; i++)
        {
            new QuarnObject("Cell", new RectTransform(), grid.Object);
        }

        _loop.Step();
        Assert.Equal(places, string.Join(' ', grid.Transform.Children.Select(cell =>
        {
            var bounds = ((RectTransform)cell).WorldBounds;
            return $"{bounds.X + 360},{640 - bounds.Top}";
        })));
    }

    [Fact]
    public void OnlyGroupsAroundAChangeAreArranged()
    {
        var calls = new List<string>();
        var outer = _page.AddChild("Outer", RectTransform.At(Alignment.MiddleCenter, 400, 400), new Witness(calls));
        var left = outer.Object.AddChild("Left", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Witness(calls));
        outer.Object.AddChild("Right", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Witness(calls));
        var text = left.Object.AddChild("Text", new RectTransform(), new Text());
        _loop.Step();
        calls.Clear();

        _loop.Step();
        Assert.Empty(calls);

        text.Content = "new";
        _loop.Step();
        Assert.Equal(["Outer Horizontal", "Left Horizontal", "Outer Vertical", "Left Vertical"], calls);
    }

    private sealed class Witness(List<string> calls) : VerticalLayoutGroup
    {
        protected override void ArrangeChildren(Axis axis)
        {
            calls.Add($"{Name} {axis}");
            base.ArrangeChildren(axis);
        }
    }
}
