using System.Numerics;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Random input of every device. Most of it aims at something that can be pressed, or it would never get far.</summary>
internal sealed class Paws(GameHost host, Random random)
{
    private static readonly Key[] Keys =
    [
        Key.Enter, Key.Enter, Key.X, Key.X, Key.C, Key.Escape, Key.B, Key.V, Key.M, Key.Space, Key.Digit1, Key.Digit2,
        Key.Up, Key.Down, Key.Down, Key.Left, Key.Right, Key.Shift, Key.F,
    ];

    private static readonly GamepadButtons[] Buttons = [GamepadButtons.South, GamepadButtons.South, .. Enum.GetValues<GamepadButtons>()[1..]];

    private HeadlessPlayer Player => host.Player;

    /// <summary>The next gesture, and what to call it in a report.</summary>
    public (string Name, Action Make) Choose()
    {
        var (key, other, button, frames) = (Pick(Keys), Pick(Keys), Pick(Buttons), Pick([1, 1, 4, 8, 40]));
        var (point, target) = (PickPoint(), PickPoint());
        return random.Next(100) switch
        {
            < 50 when PickControl() is { } control => Click(control),
            < 55 => ($"click {point}", () => Player.Click(point)),
            < 57 => ($"drag {point} to {target}", () => Player.Drag(point, target)),
            < 60 => ($"wheel at {point}", () => Player.MovePointer(point, wheel: Pick([-5, -1, 3]))),
            < 64 => ($"{key} with {other}", () => WhileHolding(key, () => Player.Press(other, frames))),
            < 67 when PickControl() is { } control => ClickWith(key, control),
            < 87 => ($"{key} for {frames}", () => Player.Press(key, frames)),
            _ => ($"pad {button} for {frames}", () => Player.Press(button, frames)),
        };
    }

    private (string Name, Action Make) Click(Selectable control)
    {
        var point = control.RectTransform.WorldBounds.Center;
        return ($"click '{control.Object.GetComponentsInChildren<Text>().MaxBy(static text => text.PlainContent.Length)?.PlainContent ?? control.Object.Name}'", () => Player.Click(point));
    }

    /// <summary>The key goes down in the very frame in which the click counts.</summary>
    private (string Name, Action Make) ClickWith(Key key, Selectable control)
    {
        var point = control.RectTransform.WorldBounds.Center;
        return ($"{Click(control).Name} with {key}", Make);

        void Make()
        {
            Player.MovePointer(point, PointerButtons.Primary);
            WhileHolding(key, () => Player.MovePointer(point));
        }
    }

    private void WhileHolding(Key key, Action gesture)
    {
        Player.Hold(key);
        gesture();
        Player.Release(key);
    }

    private Selectable? PickControl() => (host.Scene.DialogManager.CurrentDialog is { } window ? [window.Object] : host.Loop.World.Roots)
        .SelectMany(static root => root.GetComponentsInChildren<Selectable>())
        .OrderBy(_ => random.Next())
        .FirstOrDefault(GamePadController.IsButtonClickable);

    private Vector2 PickPoint() => (new Vector2(random.NextSingle(), random.NextSingle()) - new Vector2(0.5f)) * Screen.ReferenceSize;

    private T Pick<T>(T[] choices) => choices[random.Next(choices.Length)];
}
