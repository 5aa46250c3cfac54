/*
 * Checks what a tangible view makes of pointer input: press, click, short click and hold. The
 * constructor starts a frame loop, puts a 100 by 100 image in the centre of a page and subscribes
 * to the four streams, so that _events holds what the view published, in order. A test then moves
 * the headless pointer, steps the loop and compares that list. The last test adds a plain button
 * and keeps a list of its own.
 */
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class TangibleViewTests
{
    /// <summary>
    /// Well outside the view, which reaches 50 from the centre, but the middle of the button that
    /// the last test adds.
    /// </summary>
    private static readonly Vector2 Elsewhere = new(300, 300);

    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;
    private readonly CommonPanel _page = Canvas.Create("page").Object.AddComponent<CommonPanel>();
    private readonly CommonTangibleView _view;
    private readonly List<string> _events = [];

    public TangibleViewTests()
    {
        _player = new HeadlessPlayer(_loop);
        var image = _page.Object.AddChild("view", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Image());
        _view = image.Object.AddComponent<CommonTangibleView>();
        _view.Press.Subscribe(isPressed => _events.Add(isPressed ? "down" : "up"));
        _view.Click.Subscribe(_ => _events.Add("click"));
        _view.ShortClick.Subscribe(_ => _events.Add("short"));
        _view.Hold.Subscribe(_ => _events.Add("hold"));
        _loop.Step();
    }

    /// <summary>
    /// The border lies between 16 and 18 frames. A short press gives short and click on release; a
    /// long one gives hold while still down, and then click without short.
    /// </summary>
    [Theory]
    [InlineData(16, "down up short click")]
    [InlineData(18, "down hold up click")]
    public void HowLongAPressTakesDecidesWhatItMeans(int frames, string expected)
    {
        _player.MovePointer(Vector2.Zero, PointerButtons.Primary);
        _loop.Step(frames);
        _player.MovePointer(Vector2.Zero);
        Assert.Equal(expected, string.Join(' ', _events));
    }

    [Fact]
    public void APressThatLeavesTheViewOrHidesItClicksNothing()
    {
        _player.Drag(Vector2.Zero, Elsewhere, 2);
        _player.MovePointer(Vector2.Zero, PointerButtons.Primary);
        _view.IsVisible = false;
        // Longer than the 18 frames that make a hold above, so a press that outlived the hiding
        // would show up as one.
        _loop.Step(30);
        _view.IsVisible = true;
        _player.MovePointer(Vector2.Zero);
        Assert.DoesNotContain("click", _events);
        Assert.DoesNotContain("hold", _events);
    }

    [Fact]
    public void ADisabledPanelSilencesAllViewsInside()
    {
        _page.IsEnabled = false;
        // The view's own switch is on, so it can only be the page that silences it.
        _view.IsEnabled = true;
        _player.Click(Vector2.Zero);
        Assert.Empty(_events);

        _page.IsEnabled = true;
        var work = new TaskCompletionSource();
        var disabled = _view.DisableWhileTask(work.Task);
        _player.Click(Vector2.Zero);
        Assert.Empty(_events);
        // Failed work has to give the view back too, or the click below would leave no events.
        work.SetException(new IOException());
        _loop.StepUntil(() => disabled.IsCompleted);
        _player.Click(Vector2.Zero);
        Assert.Equal(["down", "up", "short", "click"], _events);
    }

    [Fact]
    public void AButtonPublishesPressesOfThePrimaryButtonOnly()
    {
        var image = _page.Object.AddChild("button", RectTransform.At(Alignment.MiddleCenter, 50, 50, 300, 300), new Image());
        var presses = new List<bool>();
        image.Object.AddComponent<Button>().OnPressAsObservable().Subscribe(presses.Add);
        // Adds nothing to the list: its two entries come from the primary click that follows.
        _player.MovePointer(Elsewhere, PointerButtons.Secondary);
        _player.Click(Elsewhere);
        Assert.Equal([true, false], presses);
    }
}
