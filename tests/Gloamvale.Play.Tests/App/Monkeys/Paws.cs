/*
 * Turns random numbers into gestures for mouse, wheel, keyboard and gamepad. A Gesture pairs a
 * name for the monkey's trail with an action, and nothing is sent to the player until that action
 * is made. Choose picks blindly by weight, while Press, Click and Scroll build the particular
 * gestures that a caller asks for. Clicks on controls go through PickControl, which looks only at
 * what can be clicked at that moment.
 */
using System.Numerics;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Random input of every device. Most of it aims at something that can be pressed, or it would never get far.</summary>
internal sealed class Paws(GameHost host, Random random)
{
    /// <summary>
    /// Repeated keys are drawn more often: Enter, X and Down have two chances in twenty each, the
    /// others one.
    /// </summary>
    private static readonly Key[] Keys =
    [
        Key.Enter, Key.Enter, Key.X, Key.X, Key.C, Key.Escape, Key.B, Key.V, Key.M, Key.Space, Key.Digit1, Key.Digit2,
        Key.Up, Key.Down, Key.Down, Key.Left, Key.Right, Key.Shift, Key.Control, Key.F,
    ];

    private static readonly GamepadButtons[] Buttons = [GamepadButtons.South, GamepadButtons.South, .. Enum.GetValues<GamepadButtons>()[1..]];

    private HeadlessPlayer Player => host.Player;

    public Gesture Choose()
    {
        var (key, other, button, frames) = (random.Pick(Keys), random.Pick(Keys), random.Pick(Buttons), random.Pick([1, 1, 4, 8, 40]));
        var (point, target) = (PickPoint(), PickPoint());
        // The bounds add up, so a key press has 18 chances in 100, from 69 to 86. If no control
        // can be clicked, a roll falls through to the next arm: 20 becomes a click at a random
        // point, and 65 a look away.
        return random.Next(100) switch
        {
            < 50 when PickControl() is { } control => Click(control),
            < 55 => new($"click {point}", () => Player.Click(point)),
            < 57 => new($"drag {point} to {target}", () => Player.Drag(point, target)),
            < 60 => new($"wheel at {point}", () => Player.MovePointer(point, wheel: random.Pick([-5, -1, 3]))),
            < 64 => new($"{key} with {other}", () => WhileHolding(key, () => Player.Press(other, frames))),
            < 67 when PickControl() is { } control => ClickWith(key, control),
            < 69 => new($"look away for {frames} with {key} down", () => WhileHolding(key, () => LookAway(frames))),
            < 87 => new($"{key} for {frames}", () => Player.Press(key, frames)),
            _ => new($"pad {button} for {frames}", () => Player.Press(button, frames)),
        };
    }

    public Gesture Press(Key key) => new($"{key}", () => Player.Press(key, frames: 2));

    /// <summary>Null when no control with that label can be clicked now.</summary>
    public Gesture? Click(string label) => Click(control => control.Object.GetComponentsInChildren<Text>().Any(text => text.PlainContent == label));

    public Gesture? Click(Func<Selectable, bool> isRight) => PickControl(isRight) is { } control ? Click(control) : null;

    /// <summary>
    /// The amount is drawn when the gesture is made, so making it twice may turn the wheel both
    /// ways.
    /// </summary>
    public Gesture Scroll() => new("wheel", () => Player.MovePointer(Vector2.Zero, wheel: random.Pick([-3, -3, 3])));

    private Gesture Click(Selectable control)
    {
        // Fixed when the gesture is chosen: if it is made again later, it clicks the same place,
        // even if the control has moved or gone.
        var point = control.RectTransform.WorldBounds.Center;
        // The longest text serves as the name, and the object's own name where there is no text.
        return new($"click '{control.Object.GetComponentsInChildren<Text>().MaxBy(static text => text.PlainContent.Length)?.PlainContent ?? control.Object.Name}'", () => Player.Click(point));
    }

    /// <summary>The key goes down in the very frame in which the click counts.</summary>
    private Gesture ClickWith(Key key, Selectable control)
    {
        var point = control.RectTransform.WorldBounds.Center;
        return new($"{Click(control).Name} with {key}", Make);

        void Make()
        {
            Player.MovePointer(point, PointerButtons.Primary);
            // The second move leaves out the button, which releases it and so completes the click
            // while the key is down.
            WhileHolding(key, () => Player.MovePointer(point));
        }
    }

    private void LookAway(int frames)
    {
        // The frames still pass while the world is paused, so this resembles a player who switches
        // to another window and returns.
        host.Loop.World.SetPaused(true);
        host.Loop.Step(frames);
        host.Loop.World.SetPaused(false);
    }

    private void WhileHolding(Key key, Action gesture)
    {
        Player.Hold(key);
        gesture();
        Player.Release(key);
    }

    /// <summary>
    /// An open window hides everything behind it from the search; without one, all roots are
    /// searched. Shuffling before the test for clickability gives each clickable control the same
    /// chance, and null means that none passed.
    /// </summary>
    private Selectable? PickControl(Func<Selectable, bool>? isRight = null) => (host.Scene.DialogManager.CurrentDialog is { } window ? [window.Object] : host.Loop.World.Roots)
        .SelectMany(static root => root.GetComponentsInChildren<Selectable>())
        .Where(control => isRight?.Invoke(control) is not false)
        .OrderBy(_ => random.Next())
        .FirstOrDefault(GamePadController.IsButtonClickable);

    /// <summary>
    /// The origin is the middle of the screen: a draw of 0.25 on a width of 1000 gives -250.
    /// </summary>
    private Vector2 PickPoint() => (new Vector2(random.NextSingle(), random.NextSingle()) - new Vector2(0.5f)) * Screen.ReferenceSize;
}
