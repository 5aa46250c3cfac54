/*
 * Checks key handling and the input modules that turn pointer actions into events, driven by a
 * player without a window. Each test presses, moves or clicks through that player and then reads
 * counters, the selection or the click history. The player is created on a freshly started loop
 * for each test.
 */
using System.Numerics;
using PvCommon.Input;
using PvCommon.Input.Quarn;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class PlayerInputTests
{
    private readonly HeadlessPlayer _player = new(Boot.Start());

    [Fact]
    public void AKeyIsPublishedWhenItIsLetGoAndAskedForOnlyWhileSomebodyListens()
    {
        var (questions, presses) = (0, 0);
        // The condition counts how often it is asked, refuses the first time and agrees from the
        // second on.
        var escape = new KeyHandler(Key.Escape, () => ++questions > 1);
        TaskHelper.Run(escape);
        _player.Press(Key.Escape);
        Assert.Equal(0, questions);

        using var subscription = escape.KeyUp.Subscribe(() => presses++);
        _player.Press(Key.Escape, 5);
        _player.Press(Key.Escape, 5);
        // Each press asks once: the first is refused and the second is published.
        Assert.Equal((2, 1), (questions, presses));
    }

    [Fact]
    public void AModuleTakesOverWhenThePlayerActsAndLeavesNoSelectionBehind()
    {
        var events = World.Current.Events;
        var first = events.FirstSelected = new QuarnObject("first");
        var late = new QuarnObject("late").AddComponent(new SingleTouchInputModule { RepeatDelay = 2, Enabled = false });
        var forced = new QuarnObject("forced").AddComponent(new SingleTouchInputModule { ForceModuleActive = true });
        // Goes to the forced module, since the other one is still disabled.
        _player.Click(Vector2.Zero);
        (late.Enabled, forced.ForceModuleActive, events.Selected) = (true, false, first);
        // Moving the pointer is not enough for the late module to take over, so its delay of 2 is
        // not in use yet.
        _player.MovePointer(Vector2.Zero);
        Assert.NotEqual(2, events.RepeatDelay);

        forced.Enabled = false;
        Assert.Null(events.Selected);
        _player.Press(Key.Escape);
        // The key press activates the late module, which brings in its delay and selects the first
        // object again.
        Assert.Equal((first, 2), (events.Selected, events.RepeatDelay));

        _player.Click(Vector2.One);
        // Each module has recorded only the click made while it was the active one.
        Assert.Equal((1, 1), (forced.RepeatDetector.History.Count, late.RepeatDetector.History.Count));
    }

    [Fact]
    public void RepeatedPressesAreRecognized()
    {
        var module = new QuarnObject("input").AddComponent<SingleTouchInputModule>();
        var patterns = new List<Vector2[]>();
        module.RepeatDetector.RepeatDetected.Subscribe(patterns.Add);
        module.RepeatDetector.SetRepeatDetectionSetting(2, 2);
        foreach (var place in "ABABCDAB")
        {
            // Checked before each click, so the opening ABAB must report nothing and only the
            // eighth click may.
            Assert.Empty(patterns);
            // The letter's code gives the place: A is 65 and lands at 650, B at 660.
            _player.Click(new Vector2(10 * place, 0));
        }

        Assert.Equal([new Vector2(650, 0), new Vector2(660, 0)], Assert.Single(patterns), static (one, other) => Vector2.Distance(one, other) < 0.1f);
        for (var i = 0; i < 23; i++)
        {
            _player.Click(Vector2.Zero);
        }

        // After 8 + 23 = 31 clicks nothing is left in the history, so it does not simply grow with
        // each click.
        Assert.Empty(module.RepeatDetector.History);
    }
}
