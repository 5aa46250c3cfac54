/*
 * Checks several small view behaviours that have little in common: cutting text, cancelled
 * scrolling, number fields, ordering across layers and loading more by a pull. Each test builds
 * what it needs on a shared canvas object and steps the loop where the behaviour works per frame.
 * The two nested classes at the end stand in for ordered elements and for a data source that is
 * loaded in parts.
 */
using System.Collections;
using System.Numerics;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

/// <summary>Without a window, each Latin character is half as wide as its size.</summary>
public sealed class SmallBehaviourTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly QuarnObject _canvas = Canvas.Create("scene").Object;

    /// <summary>
    /// At size 20 a character is 10 wide, so the text of 12 needs 120. A width of 100 holds ten
    /// characters, eight of the text and two dots. With a height of 100 the text may wrap and stays
    /// whole; with a width of 5 only the dots remain.
    /// </summary>
    [Theory]
    [InlineData(100, 30, "the old gate", "the old ..")]
    [InlineData(100, 100, "the old gate", "the old gate")]
    [InlineData(500, 20, "the old gate", "the old gate")]
    [InlineData(5, 20, "gate", "..")]
    public void ATextIsCutOnlyWhenItIsTooWideAndTooHigh(float width, float height, string content, string shown)
    {
        var text = _canvas.AddChild("text", RectTransform.At(Alignment.MiddleCenter, width, height), new Text { Content = content, FontSize = 20 });
        text.Object.AddComponent(new TextTrimmer());
        _loop.Step(3);
        Assert.Equal(shown, text.Content);
    }

    /// <summary>
    /// A count of 4 ends after "the ", and the space is dropped before the dots. A count beyond the
    /// 12 characters keeps the whole text but still adds the dots.
    /// </summary>
    [Theory]
    [InlineData(4, "the..")]
    [InlineData(99, "the old gate..")]
    public void AViewMayEndItsTextInDotsAtOnce(int count, string shown)
    {
        var text = _canvas.AddChild("text", RectTransform.At(Alignment.MiddleCenter, 500, 30), new Text { Content = "the old gate", FontSize = 20 });
        text.Object.AddComponent(new TextTrimmer()).AppendEllipsis(count);
        // Read without stepping the loop, as the call has to take effect at once.
        Assert.Equal(shown, text.Content);
    }

    [Fact]
    public void AScrollThatIsCancelledBeforeItBeginsEndsCancelled()
    {
        var scroll = _canvas.AddComponent(new ScrollView { Content = _canvas.AddChild("content", new RectTransform(), new Image()).RectTransform });
        using var cancel = new CancellationTokenSource();
        var scrolling = scroll.ScrollAsync(Vector2.One, 100, cancel.Token, delay: 1000);
        // Comes while the delay is still running, so the task must end as cancelled and not as
        // completed.
        cancel.Cancel();
        _loop.Step(2);
        Assert.True(scrolling.IsCanceled);
    }

    /// <summary>
    /// A thousands separator is accepted and left in place. A negative number counts as no number
    /// here, like an empty field, and both get the fallback written into the field.
    /// </summary>
    [Theory]
    [InlineData("1,234", 1234, "1,234")]
    [InlineData("-5", 7, "7")]
    [InlineData("", 7, "7")]
    public void AFieldWithoutANumberShowsTheFallback(string content, int value, string shown)
    {
        var display = _canvas.AddChild("text", new RectTransform(), new Text());
        var field = _canvas.AddComponent(new InputField { Display = display, Text = content });
        Assert.Equal(value, field.ParseInt(7));
        Assert.Equal(shown, field.Text);
    }

    [Fact]
    public void ElementsKeepTheirOrderAlsoInAnotherLayer()
    {
        var layer = new QuarnObject("layer", new RectTransform(), _canvas);
        _canvas.AddComponent(new MoveLayerParentBehaviour { Key = "front", Layer = layer.RectTransform });
        // The orders are deliberately unsorted, and each object is named after its first order, so
        // the names show the sequence later.
        var homes = ((float[])[3, 1, 2]).Select(order => _canvas.AddChild($"{order}", new RectTransform(), new Ordered { Order = order })).ToArray();
        foreach (var home in homes)
        {
            // The child takes its order from its home but is moved to the layer registered as
            // "front".
            home.Object.AddChild($"{home.Order}", new RectTransform(), new RelayOrderableObjectBehaviour { ParentKey = "front" });
        }

        _loop.Step(2);
        // Added only after the children have moved, so it has to sort what is already in the
        // layer.
        layer.AddComponent(new OrdererBehaviour { IsResetOnStart = true });
        _loop.Step(2);
        Assert.Equal(["1", "2", "3"], layer.Transform.Children.Select(child => child.Object.Name));

        // This is the object named "3"; with order 0 it comes first while its name stays, hence 3,
        // 1, 2.
        homes[0].Order = 0;
        _loop.Step();
        Assert.Equal(["3", "1", "2"], layer.Transform.Children.Select(child => child.Object.Name));
    }

    /// <summary>
    /// A pull of 60 is far enough to load and one of 40 is not.
    /// </summary>
    [Theory]
    [InlineData(60, 1)]
    [InlineData(40, 0)]
    public void OnlyAFarPullLoadsMoreAndOnlyWhenTheListRests(float pull, int loads)
    {
        // Hangs from the upper edge and is 1000 high in a view of 800, so there are 200 units to
        // scroll.
        var content = new RectTransform { AnchorMin = new Vector2(0, 1), AnchorMax = Vector2.One, Pivot = new Vector2(0.5f, 1), SizeDelta = new Vector2(0, 1000) };
        var view = _canvas.AddChild("view", RectTransform.At(Alignment.MiddleCenter, 400, 800), new Image()).Object;
        view.AddChild("content", content, new Image());
        var scroll = view.AddComponent(new ScrollView { Content = content });
        var drag = view.AddComponent(new DragBehaviour());
        var source = new Source(scroll);
        view.AddComponent(new SwipeRefreshRangeControl { ScrollRect = scroll, DragBehaviour = drag, ItemsSource = source });
        _loop.Step(2);

        // A negative value moves the content down, past its resting place at the top.
        content.AnchoredPosition = new Vector2(0, -pull);
        ((IEndDragHandler)drag).OnEndDrag(default);
        // Gives the content time to spring back, since loading waits until it rests.
        _loop.Step(120);
        Assert.Equal(loads, source.Loads.Count);
        // Position 1 is the top, so the load came after the return and not during the pull.
        Assert.All(source.Loads, position => Assert.Equal(1, position, 0.001f));
    }

    private sealed class Ordered : QuarnBehaviour, IOrderableObject
    {
        public float Order { get; set; }
    }

    private sealed class Source(ScrollView scroll) : IRangeDataSource
    {
        /// <summary>Where the list stood each time.</summary>
        public List<float> Loads { get; } = [];

        public IList Items => Array.Empty<object>();

        public int Position => 0;

        public int MaxCount => 0;

        public bool IsFrontEnd => false;

        public bool IsBackEnd => false;

        /// <summary>
        /// Notes the position at the moment of loading. The other moves throw, so a call in the
        /// wrong direction cannot pass unnoticed.
        /// </summary>
        public void MoveFront() => Loads.Add(scroll.VerticalNormalizedPosition);

        public void MoveBack() => throw new NotSupportedException();

        public void ResetFront() => throw new NotSupportedException();

        public void ResetBack() => throw new NotSupportedException();
    }
}
