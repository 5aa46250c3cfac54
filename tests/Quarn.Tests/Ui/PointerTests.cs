using System.Numerics;

namespace Quarn.Tests.Ui;

public sealed class PointerTests
{
    private static readonly Vector2 Left = new(-100, 0);
    private static readonly Vector2 Right = new(100, 0);

    private readonly FrameLoop _loop = new();
    private readonly QuarnObject _page = Canvas.Create("Page").Object;
    private readonly List<string> _calls = [];
    private readonly HeadlessPlayer _player;

    public PointerTests() => _player = new HeadlessPlayer(_loop);

    [Fact]
    public void APressedElementHearsTheReleaseAnywhereWhileOthersAreEntered()
    {
        Add("Hold", Left);
        Add("East", Right);

        _player.MovePointer(Left, PointerButtons.Primary);
        _player.MovePointer(Right, PointerButtons.Primary);
        _player.MovePointer(Right);

        Assert.Equal(["Hold enter", "Hold down", "Hold exit", "East enter", "Hold up"], _calls);
    }

    [Fact]
    public void AClickReachesTheNearestHandlerAboveEvenWhenAnotherOneFails()
    {
        var button = Add("Choice", Left);
        button.AddComponent(new Broken());
        button.AddComponent(new Witness(_calls, "second"));
        var picture = button.AddChild("Picture", RectTransform.Fill(), new Image());
        picture.Object.AddChild("Text", RectTransform.Fill(), new Text { Content = "Open" });

        _player.Click("Open");

        Assert.Equal(["Choice click", "second click"], _calls.Where(call => call.EndsWith("click", StringComparison.Ordinal)));
    }

    [Fact]
    public void ADoubleClickDoesNotAnswerWhatItOpens()
    {
        var row = Add("Row", Left);
        var answer = Add("Answer", Left);
        answer.ActiveSelf = false;
        _player.Click(Left);
        answer.ActiveSelf = true;
        row.ActiveSelf = false;

        _player.Click(Left);
        Assert.DoesNotContain("Answer down", _calls);

        _loop.Step(20);
        _player.Click(Left);
        Assert.Contains("Answer click", _calls);
    }

    [Fact]
    public void APressBeforeAButtonCanBeUsedIsNoClick()
    {
        var button = Add("Answer", Left).AddComponent(new Button { Interactable = false });
        var clicks = 0;
        button.Clicked += () => clicks++;

        _player.MovePointer(Left, PointerButtons.Primary);
        button.Interactable = true;
        _player.MovePointer(Left);
        Assert.Equal(0, clicks);

        _player.Click(Left);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void WhatLiesInFrontKeepsInputFromWhatLiesBehind()
    {
        Add("Behind", Left);
        var cover = Canvas.Create("Dialogs", 100).Object.AddChild("Cover", RectTransform.Fill(), new Image { Color = Color.Clear });
        Assert.Equal("Cover", _player.GetElementAt(Left)?.Name);
        _player.Click(Left);
        Assert.Empty(_calls);

        var group = cover.Object.AddComponent(new CanvasGroup { BlocksPointer = false });
        Assert.Equal("Behind", _player.GetElementAt(Left)?.Name);

        group.BlocksPointer = true;
        cover.Object.ActiveSelf = false;
        Assert.Equal("Behind", _player.GetElementAt(Left)?.Name);
    }

    [Fact]
    public void MasksAndFiltersNarrowWhatCanBeHitButEmptyParentsDoNot()
    {
        var empty = new QuarnObject("Empty", RectTransform.At(Alignment.MiddleCenter, 0, 0), _page);
        var round = empty.AddChild("Round", RectTransform.At(Alignment.MiddleCenter, 200, 200), new Image());
        Assert.NotNull(_player.GetElementAt(new Vector2(95, 95)));

        round.Object.AddComponent(new Disc());
        Assert.Null(_player.GetElementAt(new Vector2(95, 95)));
        Assert.NotNull(_player.GetElementAt(new Vector2(60, 60)));

        empty.AddComponent(new Mask());
        Assert.Null(_player.GetElementAt(new Vector2(60, 60)));
    }

    [Fact]
    public void SeveralFingersPressSeveralElements()
    {
        Add("Left", Left);
        Add("Right", Right);
        var fingers = new Fingers();
        _loop.InputSource = fingers;
        foreach (var places in (PointerState[][])[[Touch(1, Left)], [Touch(1, Left), Touch(2, Right)], [Touch(2, Right)], []])
        {
            fingers.Places = places;
            _loop.Step();
        }

        Assert.Equal(
            ["Left enter", "Left down", "Right enter", "Right down", "Left up", "Left click", "Left exit", "Right up", "Right click", "Right exit"],
            _calls);
    }

    [Fact]
    public void WithSingleTouchTheFirstFingerKeepsAllOthersAway()
    {
        Add("Left", Left);
        Add("Right", Right);
        var fingers = new Fingers();
        _loop.InputSource = fingers;
        _loop.World.Events.IsSingleTouch = true;
        foreach (var places in (PointerState[][])[[Touch(1, Left)], [Touch(1, Left), Touch(2, Right)], [Touch(2, Right)], [], [Touch(2, Right)], []])
        {
            fingers.Places = places;
            _loop.Step();
        }

        Assert.Equal(["Left click", "Right click"], _calls.Where(call => call.EndsWith("click", StringComparison.Ordinal)));
    }

    [Fact]
    public void AnElementThatIsDestroyedWhileItIsHeldIsForgotten()
    {
        var button = Add("Gone", Left);
        _player.MovePointer(Left, PointerButtons.Primary);
        button.Destroy();
        _player.MovePointer(Right);
        Assert.Equal(["Gone enter", "Gone down"], _calls);
    }

    [Theory]
    [InlineData(30, 0, true, 1)]
    [InlineData(0, 30, false, 1)]
    [InlineData(0, 30, true, 0)]
    public void AClickThatSlipsDragsOnlyWhatScrollsThatWay(float right, float up, bool scrolls, int clicks)
    {
        var view = _page.AddChild("View", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Image()).Object;
        var rows = view.AddChild("Rows", RectTransform.Row(0, 1000), new Image()).Object;
        rows.AddComponent(new Witness(_calls, "Row"));
        view.AddComponent(new ScrollView { Content = rows.RectTransform, Vertical = scrolls });

        _player.Drag(Vector2.Zero, new Vector2(right, up));

        Assert.Equal(clicks, _calls.Count(static call => call == "Row click"));
    }

    [Fact]
    public void TheWheelScrollsAListWhileItIsDraggedAndNotAfterwards()
    {
        var view = _page.AddChild("View", RectTransform.At(Alignment.MiddleCenter, 100, 600), new Image());
        var content = new QuarnObject("Content", RectTransform.Row(0, 9000), view.Object).RectTransform;
        view.Object.AddComponent(new ScrollView { Content = content, Inertia = false });
        _player.MovePointer(Vector2.Zero, PointerButtons.Primary);
        _player.MovePointer(new Vector2(0, 212), PointerButtons.Primary);

        _player.MovePointer(new Vector2(0, 212), PointerButtons.Primary, wheel: -1);
        _loop.Step(60);
        Assert.Equal(280, content.AnchoredPosition.Y, 1);
        _player.MovePointer(new Vector2(0, 232), PointerButtons.Primary);
        Assert.Equal(300, content.AnchoredPosition.Y, 1);

        _player.MovePointer(new Vector2(0, 232));
        _loop.Step(60);
        Assert.Equal(300, content.AnchoredPosition.Y, 1);
    }

    private static PointerState Touch(int finger, Vector2 place) => new(finger, Canvas.ToWindow(place), PointerButtons.Primary);

    private QuarnObject Add(string name, Vector2 place)
    {
        var image = _page.AddChild(name, RectTransform.At(Alignment.MiddleCenter, 80, 80, place.X, place.Y), new Image());
        image.Object.AddComponent(new Witness(_calls, name));
        return image.Object;
    }

    private sealed class Witness(List<string> calls, string name) : QuarnBehaviour,
        IPointerDownHandler, IPointerUpHandler, IPointerClickHandler, IPointerEnterHandler, IPointerExitHandler
    {
        public void OnPointerDown(PointerEvent e) => calls.Add(name + " down");

        public void OnPointerUp(PointerEvent e) => calls.Add(name + " up");

        public void OnPointerClick(PointerEvent e) => calls.Add(name + " click");

        public void OnPointerEnter(PointerEvent e) => calls.Add(name + " enter");

        public void OnPointerExit(PointerEvent e) => calls.Add(name + " exit");
    }

    private sealed class Broken : QuarnBehaviour, IPointerClickHandler, IHitFilter
    {
        public void OnPointerClick(PointerEvent e) => throw new InvalidOperationException("broken");

        public bool IsHit(Vector2 point) => throw new InvalidOperationException("broken");
    }

    private sealed class Disc : QuarnBehaviour, IHitFilter
    {
        public bool IsHit(Vector2 point) =>
            Vector2.Distance(point, RectTransform.WorldBounds.Center) <= RectTransform.Width / 2;
    }

    private sealed class Fingers : IInputSource
    {
        public PointerState[] Places { get; set; } = [];

        public void Read(InputSnapshot snapshot) => snapshot.Pointers.AddRange(Places);
    }
}
