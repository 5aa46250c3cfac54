using InGame;
using Pelvane.Gloamvale;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests;

/// <summary>Somebody who plays with one device only, and waits for what he wants to use.</summary>
internal sealed class Hands
{
    private const int MostFrames = 300;

    private readonly FrameLoop _loop;
    private readonly Device _device;

    public Hands(RunHost host, Device device)
        : this(host.Loop, device)
    {
    }

    public Hands(FrameLoop loop, Device device)
    {
        (_loop, _device) = (loop, device);
        Player = new HeadlessPlayer(loop);
        if (device == Device.Gamepad)
        {
            Player.Gamepad = new GamepadState(0, "Gamepad", GamepadButtons.None, default, default, 0, 0);
        }
    }

    public HeadlessPlayer Player { get; }

    public void OpenBag()
    {
        AwaitTurn();
        Press("Items", Key.B, GamepadButtons.West);
    }

    public void OpenMenu()
    {
        AwaitTurn();
        Press("Menu", Key.M, GamepadButtons.Start);
    }

    /// <summary>Chooses a row of a list.</summary>
    public void Choose(string row)
    {
        Await(row);
        if (_device == Device.Mouse)
        {
            Player.Click(row);
            return;
        }

        var way = (Key: Key.Down, Button: GamepadButtons.Down);
        for (var i = 0; !IsSelected(row); i++)
        {
            Assert.True(i < 30, $"No arrow leads to '{row}'. {Player}");
            var former = _loop.World.Events.Selected;
            Press(way.Key, way.Button);
            way = i == 15 ? (Key.Right, GamepadButtons.Right) : _loop.World.Events.Selected == former ? (Key.Up, GamepadButtons.Up) : way;
        }

        Press(Key.Enter, GamepadButtons.South);
    }

    /// <summary>Uses a button with its own key.</summary>
    public void Use(string label, Key key, GamepadButtons button)
    {
        Await(label);
        if (_device == Device.Mouse)
        {
            Player.Click(label);
        }
        else
        {
            Press(key, button);
        }
    }

    public void Close() => Use(TermDefinition.Common.Close, Key.C, GamepadButtons.East);

    /// <summary>Leaves a window that only tells something. The mouse takes its last button.</summary>
    public void Dismiss(DialogBase window)
    {
        if (_device == Device.Mouse)
        {
            Player.Click(window.Object.GetComponentsInChildren<Button>().Last().RectTransform.WorldBounds.Center);
        }
        else
        {
            Press(Key.C, GamepadButtons.East);
        }
    }

    /// <summary>Waits until a text can be read in a window that takes answers.</summary>
    public void Await(string text)
    {
        WaitFor(() => Player.Texts.Contains(text.ReplaceLineEndings("\n")), text);
        _loop.Step(20);
    }

    public void AwaitTurn() => WaitFor(() => _loop.World.Find<MainSystem>()?.GameState == GameState.WaitInput, "the next turn");

    private void WaitFor(Func<bool> isDone, string what)
    {
        for (var i = 0; !isDone(); i++)
        {
            Assert.True(i < MostFrames, $"Waited in vain for {what}. {Player}");
            _loop.Step();
        }
    }

    private bool IsSelected(string row) => _loop.World.Events.Selected is { } selected
        && selected.GetComponentsInChildren<Text>().Any(text => text.PlainContent == row);

    /// <summary>Uses a button without a label, which the mouse finds by its object's name.</summary>
    public void Press(string name, Key key, GamepadButtons button)
    {
        if (_device == Device.Mouse)
        {
            Player.Click(((RectTransform)_loop.World.Find(name)!.Transform).WorldBounds.Center);
        }
        else
        {
            Press(key, button);
        }
    }

    // As long as a finger needs: whatever a press sets off must not be hit by its end.
    public void Press(Key key, GamepadButtons button)
    {
        const int Frames = 8;
        if (_device == Device.Keyboard)
        {
            Player.Press(key, Frames);
        }
        else
        {
            Player.Press(button, Frames);
        }
    }
}
