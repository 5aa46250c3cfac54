/*
 * Checks how anchors, pivot, size and scale place an element, and what follows when its parent is
 * resized or exchanged. The constructor makes a loop and then a page below which the tests build
 * their elements. The page is 720 by 1280 units with its middle at the origin and y pointing up,
 * and the expected numbers rest on that. No test steps the loop, so places have to be right as
 * soon as they are read.
 */
using System.Numerics;

namespace Quarn.Tests.Ui;

public sealed class RectTransformTests
{
    private readonly QuarnObject _page;

    public RectTransformTests()
    {
        _ = new FrameLoop();
        _page = Canvas.Create("Page").Object;
    }

    /// <summary>
    /// The first place runs from -360 + 10 to 360 - 20 across and from -640 + 40 to 640 - 30
    /// upwards. In the fourth the anchors span the left half, 360 wide, and SizeDelta adds -60 to
    /// make 300; the pivot (0, 1) hangs the element from the page's middle height, so it begins at
    /// -90. In the last, scale turns 100 by 50 into 200 by 150 about the middle.
    /// </summary>
    public static TheoryData<RectTransform, Rect> Places => new()
    {
        { RectTransform.Fill(new Edges(10, 20, 30, 40)), new Rect(-350, -600, 690, 1210) },
        { RectTransform.At(Alignment.UpperRight, 100, 50, -8, -4), new Rect(252, 586, 100, 50) },
        { RectTransform.Row(100, 80, 20), new Rect(-340, 460, 680, 80) },
        { new RectTransform { AnchorMin = new(0, 0.5f), AnchorMax = new(0.5f, 0.5f), Pivot = new(0, 1), SizeDelta = new(-60, 90) }, new Rect(-360, -90, 300, 90) },
        { new RectTransform { SizeDelta = new(100, 50), LocalScale = new(2, 3, 0) }, new Rect(-100, -75, 200, 150) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void AnchorsPivotAndSizeGiveThePlaceInTheCallThatCreatesTheElement(RectTransform place, Rect expected)
    {
        var element = new QuarnObject("Element", place, _page);
        Assert.Equal(expected, element.RectTransform.WorldBounds);
    }

    [Fact]
    public void AResizedParentMovesAndResizesOnlyWhatHangsOnItsSides()
    {
        var panel = new QuarnObject("Panel", RectTransform.At(Alignment.LowerLeft, 200, 100), _page);
        var wide = new QuarnObject("Wide", RectTransform.Row(0, 20, 10), panel);
        var badge = new QuarnObject("Badge", RectTransform.At(Alignment.UpperRight, 30, 30), panel);
        var told = new List<string>();
        foreach (var element in new[] { panel, wide, badge })
        {
            element.RectTransform.Resized += () => told.Add(element.Name);
        }

        // The panel reaches from (-360, -640) to (-160, -540), and the badge's position is its
        // pivot, the corner it shares with the panel.
        Assert.Equal(new Vector2(-160, -540), (Vector2)new(badge.Transform.Position.X, badge.Transform.Position.Y));
        panel.RectTransform.SizeDelta = new Vector2(300, 100);

        // The row keeps 10 free on both sides: 300 - 20 = 280. The badge moves along with the
        // corner but keeps its size, so it isn't told, and the child hears of the change before
        // the panel.
        Assert.Equal(280, wide.RectTransform.Width);
        Assert.Equal(-60, badge.Transform.Position.X);
        Assert.Equal(["Wide", "Panel"], told);
    }

    [Fact]
    public void AnElementKeepsItsPlaceOnTheScreenWhenItMovesToAnotherParent()
    {
        var panel = new QuarnObject("Panel", RectTransform.At(Alignment.LowerLeft, 200, 100), _page);
        var item = new QuarnObject("Item", RectTransform.At(Alignment.UpperRight, 30, 30), panel);
        var place = item.RectTransform.WorldBounds;

        // Without a second argument SetParent keeps the place in the world, though the anchors now
        // refer to the far larger page.
        item.Transform.SetParent(_page.Transform);

        Assert.Equal(place, item.RectTransform.WorldBounds);
    }
}
