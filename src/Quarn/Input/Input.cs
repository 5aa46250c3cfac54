using System.Runtime.InteropServices;

namespace Quarn;

/// <summary>What the devices say in this frame, and what has changed since the one before.</summary>
public static class Input
{
    private static InputSnapshot _current = new();
    private static InputSnapshot _former = new();
    private static readonly HashSet<Key> _used = [];

    /// <summary>Raised with a gamepad's first state, and with its last one when it goes.</summary>
    public static event Action<GamepadState>? GamepadAttached;

    public static event Action<GamepadState>? GamepadDetached;

    public static IReadOnlyList<PointerState> Pointers => _current.Pointers;

    public static IReadOnlyList<GamepadState> Gamepads => _current.Gamepads;

    /// <summary>What was typed since the last frame, in its order.</summary>
    public static IReadOnlyList<KeyStroke> Strokes => _current.Strokes;

    public static bool WasAnyKeyPressed => _current.Keys.Any(WasPressed);

    /// <summary>Whether any key, or any button of a gamepad, has gone down.</summary>
    internal static bool WasAnythingPressed => WasAnyKeyPressed || WasPressed((GamepadButtons)~0);

    public static bool IsDown(Key key) => _current.Keys.Contains(key) && !_used.Contains(key);

    public static bool WasPressed(Key key) => IsDown(key) && !_former.Keys.Contains(key);

    public static bool WasReleased(Key key) => !_current.Keys.Contains(key) && _former.Keys.Contains(key) && !_used.Contains(key);

    /// <summary>Whether the button is down on any gamepad.</summary>
    public static bool IsDown(GamepadButtons button) => IsDown(_current, button);

    public static bool WasPressed(GamepadButtons button) => IsDown(_current, button) && !IsDown(_former, button);

    public static bool WasReleased(GamepadButtons button) => !IsDown(_current, button) && IsDown(_former, button);

    /// <summary>How far the button is pressed on any gamepad, from 0 to 1.</summary>
    public static float GetValue(GamepadButtons button)
    {
        var value = 0f;
        foreach (var gamepad in _current.Gamepads)
        {
            value = MathF.Max(value, gamepad.GetValue(button));
        }

        return value;
    }

    /// <summary>Whether the button is down on the mouse, or any finger for the primary one.</summary>
    public static bool IsDown(PointerButtons button) => IsDown(_current, button);

    public static bool WasPressed(PointerButtons button) => IsDown(_current, button) && !IsDown(_former, button);

    public static bool WasReleased(PointerButtons button) => !IsDown(_current, button) && IsDown(_former, button);

    /// <summary>Hides a key from everybody who asks for it later, until it has been let go.</summary>
    public static void Use(Key key) => _used.Add(key);

    internal static void Reset()
    {
        _used.Clear();
        _current.Clear();
        _former.Clear();
        GamepadAttached = null;
        GamepadDetached = null;
    }

    internal static void Read(IInputSource? source)
    {
        (_current, _former) = (_former, _current);
        _current.Clear();
        source?.Read(_current);
        foreach (ref var gamepad in CollectionsMarshal.AsSpan(_current.Gamepads))
        {
            gamepad = gamepad.Press(Find(_former, gamepad.Id));
        }

        _used.RemoveWhere(static key => !_current.Keys.Contains(key) && !_former.Keys.Contains(key));
        Announce(_current, _former, GamepadAttached);
        Announce(_former, _current, GamepadDetached);
    }

    private static void Announce(InputSnapshot with, InputSnapshot without, Action<GamepadState>? handlers)
    {
        foreach (var gamepad in with.Gamepads)
        {
            if (Find(without, gamepad.Id) is null)
            {
                handlers.Raise(gamepad, typeof(Input));
            }
        }
    }

    private static GamepadState? Find(InputSnapshot snapshot, int id)
    {
        foreach (var gamepad in snapshot.Gamepads)
        {
            if (gamepad.Id == id)
            {
                return gamepad;
            }
        }

        return null;
    }

    private static bool IsDown(InputSnapshot snapshot, GamepadButtons button)
    {
        foreach (var gamepad in snapshot.Gamepads)
        {
            if (gamepad.IsDown(button))
            {
                return true;
            }
        }

        return false;
    }

    private static bool IsDown(InputSnapshot snapshot, PointerButtons button)
    {
        foreach (var pointer in snapshot.Pointers)
        {
            if ((pointer.Buttons & button) != 0)
            {
                return true;
            }
        }

        return false;
    }
}
