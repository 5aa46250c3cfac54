using System.Collections.Frozen;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Microsoft.Xna.Framework.Input.Touch;
using Vector2 = System.Numerics.Vector2;

namespace Quarn.Desktop;

/// <summary>
/// Keyboard, mouse, gamepads and touch screen. Presses are taken from events and shown one change at a time,
/// so that a click or key that came and went during a slow frame is not lost.
/// </summary>
internal sealed class DesktopInput : IInputSource, IDisposable
{
    private static readonly FrozenDictionary<int, Key> KeysByPlace = MapKeys();

    /// <summary>In the order in which the window library counts them.</summary>
    private static readonly (Buttons Device, GamepadButtons Button)[] GamepadMap =
    [
        (Buttons.A, GamepadButtons.South),
        (Buttons.B, GamepadButtons.East),
        (Buttons.X, GamepadButtons.West),
        (Buttons.Y, GamepadButtons.North),
        (Buttons.Back, GamepadButtons.Select),
        (Buttons.BigButton, GamepadButtons.None),
        (Buttons.Start, GamepadButtons.Start),
        (Buttons.LeftStick, GamepadButtons.LeftStick),
        (Buttons.RightStick, GamepadButtons.RightStick),
        (Buttons.LeftShoulder, GamepadButtons.LeftShoulder),
        (Buttons.RightShoulder, GamepadButtons.RightShoulder),
        (Buttons.DPadUp, GamepadButtons.Up),
        (Buttons.DPadDown, GamepadButtons.Down),
        (Buttons.DPadLeft, GamepadButtons.Left),
        (Buttons.DPadRight, GamepadButtons.Right),
    ];

    private readonly GameWindow _window;
    private readonly Sdl.EventWatch _watch;
    private readonly Queue<Change> _changes = new();
    private readonly HashSet<(Key? Key, PointerButtons Button)> _changed = [];
    private readonly HashSet<Key> _keys = [];
    private readonly Dictionary<int, Key> _heldPlaces = [];
    private readonly string?[] _gamepadNames = new string?[GamePad.MaximumGamePadCount];
    private bool _isFullScreenAsked;
    private bool? _isWriting;
    private PointerButtons _buttons;
    private GamepadButtons _tapped;
    private Point _lastPlace;
    private int _wheel = Mouse.GetState().ScrollWheelValue;

    public DesktopInput(GameWindow window)
    {
        _window = window;

        // The field keeps the callback alive for as long as the library may call it.
        _watch = OnEvent;
        Sdl.AddEventWatch(_watch, 0);
    }

    public void Read(InputSnapshot snapshot)
    {
        var click = TakeChanges(snapshot.Strokes);
        snapshot.Keys.UnionWith(_keys);
        if (OperatingSystem.IsMacOS() && _keys.Contains(Key.Alt))
        {
            // There, Control with an arrow changes the workspace.
            snapshot.Keys.Add(Key.Control);
        }

        var hasFocus = Sdl.HasFocus(_window.Handle);
        SwitchInputMethod(hasFocus);
        ReadPointers(snapshot, click);
        ReadGamepads(snapshot, hasFocus);
    }

    /// <summary>Whether the player has pressed F11, or Enter while he held Alt. Each press is told once.</summary>
    public bool TakeFullScreenRequest()
    {
        var isAsked = _isFullScreenAsked;
        _isFullScreenAsked = false;
        return isAsked;
    }

    public void Dispose() => Sdl.RemoveEventWatch(_watch, 0);

    /// <summary>Applies what happened up to the second change of one key or button, and returns where the mouse was pressed.</summary>
    private Point? TakeChanges(List<KeyStroke> strokes)
    {
        Point? click = null;
        _changed.Clear();
        while (_changes.TryPeek(out var change) && (change.Character != '\0' || change.IsRepeated || _changed.Add((change.Key, change.Button))))
        {
            _changes.Dequeue();
            switch (change)
            {
                case { Character: not '\0' }:
                    strokes.Add(new KeyStroke(null, change.Character));
                    break;
                case { Key: { } key, IsDown: true }:
                    if (!change.IsRepeated)
                    {
                        _keys.Add(key);
                    }

                    strokes.Add(new KeyStroke(key, HasControl: _keys.Contains(Key.Control)));
                    break;
                case { Key: { } key }:
                    _keys.Remove(key);
                    break;
                default:
                    _buttons = change.IsDown ? _buttons | change.Button : _buttons & ~change.Button;
                    click = change.Place;
                    break;
            }
        }

        return click;
    }

    /// <summary>An input method keeps the letters to itself, so it works only while the player writes into a field.</summary>
    private void SwitchInputMethod(bool hasFocus)
    {
        // A window without the focus can't switch it, so each time it gets the focus it does so anew.
        bool? isWriting = hasFocus ? World.Current.Events.IsTyping : null;
        if (isWriting == _isWriting)
        {
            return;
        }

        _isWriting = isWriting;
        if (isWriting == true)
        {
            Sdl.StartTextInput();
        }
        else
        {
            Sdl.StopTextInput();
        }
    }

    private void ReadPointers(InputSnapshot snapshot, Point? click)
    {
        var mouse = Mouse.GetState(_window);
        var notches = (mouse.ScrollWheelValue - _wheel) / 120f;
        _wheel = mouse.ScrollWheelValue;

        // While a button is held, the library's position misses a pointer that is set rather than moved, as by a remote desktop.
        var place = click ?? (_buttons == PointerButtons.None ? mouse.Position : _lastPlace);
        snapshot.Pointers.Add(new PointerState(0, ToScreen(place.ToVector2()), _buttons, notches));
        foreach (var touch in TouchPanel.GetState())
        {
            if (touch.State is TouchLocationState.Pressed or TouchLocationState.Moved)
            {
                snapshot.Pointers.Add(new PointerState(touch.Id + 1, ToScreen(touch.Position), PointerButtons.Primary));
            }
        }
    }

    private void ReadGamepads(InputSnapshot snapshot, bool hasFocus)
    {
        for (var i = 0; i < _gamepadNames.Length; i++)
        {
            var state = GamePad.GetState(i, GamePadDeadZone.Circular);
            if (!state.IsConnected)
            {
                _gamepadNames[i] = null;
                continue;
            }

            if (!hasFocus)
            {
                // It stays attached, but the player uses it for another program.
                state = default;
            }

            // A short tap may be over by now. Nobody asks which gamepad it was.
            var buttons = _tapped;
            foreach (var (device, button) in GamepadMap)
            {
                buttons |= state.IsButtonDown(device) ? button : GamepadButtons.None;
            }

            snapshot.Gamepads.Add(new GamepadState(
                i,
                _gamepadNames[i] ??= GamePad.GetCapabilities(i).DisplayName ?? "Gamepad",
                buttons,
                new Vector2(state.ThumbSticks.Left.X, state.ThumbSticks.Left.Y),
                new Vector2(state.ThumbSticks.Right.X, state.ThumbSticks.Right.Y),
                state.Triggers.Left,
                state.Triggers.Right));
        }

        _tapped = GamepadButtons.None;
    }

    /// <summary>The centre of a pixel, counted from the lower left corner.</summary>
    private static Vector2 ToScreen(Microsoft.Xna.Framework.Vector2 position) =>
        new(position.X + 0.5f, Screen.Size.Y - position.Y - 0.5f);

    private int OnEvent(nint data, in Sdl.Event happened)
    {
        switch (happened)
        {
            case { Type: Sdl.Event.KeyDown or Sdl.Event.KeyUp }:
                OnKey(happened);
                break;
            case { Type: Sdl.Event.TextInput }:
                Write(happened.Text);
                break;
            case { Type: Sdl.Event.GamepadButtonDown } when happened.GamepadButton < GamepadMap.Length && Sdl.HasFocus(_window.Handle):
                _tapped |= GamepadMap[happened.GamepadButton].Button;
                break;

            // A touch screen moves the mouse too; those fingers are pointers of their own.
            case { Type: Sdl.Event.MouseMotion or Sdl.Event.MouseButtonDown or Sdl.Event.MouseButtonUp, Device: not Sdl.Event.TouchMouse }:
                OnMouse(happened);
                break;

            // The window in front hears when they are let go.
            case { Type: Sdl.Event.WindowChange, Change: Sdl.Event.FocusLost }:
                _changes.Enqueue(new Change(false, Button: (PointerButtons)~0));
                break;
        }

        return 0;
    }

    private void OnKey(in Sdl.Event happened)
    {
        if (happened.Type == Sdl.Event.KeyUp)
        {
            // The game knows one Shift key, which is down until both are up.
            if (_heldPlaces.Remove(happened.Place, out var released) && !_heldPlaces.ContainsValue(released))
            {
                _changes.Enqueue(new Change(false, released));
            }

            return;
        }

        // Latin letters go by the layout; all else by its place, so that Cyrillic letters and French digits work too.
        Key? found = happened.Symbol is >= 'a' and <= 'z' and var symbol ? Key.A + (symbol - 'a') : KeysByPlace.TryGetValue(happened.Place, out var known) ? known : null;
        if (found is not { } key)
        {
            return;
        }

        // The game hears neither: Enter would say yes to it.
        if (key == Key.F11 || (key == Key.Enter && _heldPlaces.ContainsValue(Key.Alt)))
        {
            _isFullScreenAsked |= !happened.IsRepeated;
            return;
        }

        _heldPlaces[happened.Place] = key;
        _changes.Enqueue(new Change(true, key, IsRepeated: happened.IsRepeated));
        if (key is Key.Enter or Key.Backspace)
        {
            Write(key == Key.Enter ? "\n" : "\b");
        }
    }

    private void Write(string text)
    {
        foreach (var character in text)
        {
            _changes.Enqueue(new Change(true, Character: character));
        }
    }

    private void OnMouse(in Sdl.Event happened)
    {
        _lastPlace = new Point(happened.X, happened.Y);
        var button = happened.Button switch
        {
            1 => PointerButtons.Primary,
            2 => PointerButtons.Middle,
            3 => PointerButtons.Secondary,
            _ => PointerButtons.None,
        };
        if (happened.Type != Sdl.Event.MouseMotion && button != PointerButtons.None)
        {
            _changes.Enqueue(new Change(happened.Type == Sdl.Event.MouseButtonDown, Button: button, Place: _lastPlace));
        }
    }

    /// <summary>The places as the USB standard numbers them.</summary>
    private static FrozenDictionary<int, Key> MapKeys()
    {
        var map = new Dictionary<int, Key>();
        Add(4, [.. Enumerable.Range(0, 26).Select(letter => Key.A + letter)]);
        Add(30, [.. Enumerable.Range(0, 9).Select(digit => Key.Digit1 + digit), Key.Digit0, Key.Enter, Key.Escape, Key.Backspace, Key.Tab, Key.Space]);
        Add(58, [.. Enumerable.Range(0, 12).Select(number => Key.F1 + number)]);
        Add(74, [Key.Home, Key.PageUp, Key.Delete, Key.End, Key.PageDown, Key.Right, Key.Left, Key.Down, Key.Up]);
        Add(88, [Key.Enter, .. Enumerable.Range(0, 9).Select(digit => Key.Pad1 + digit), Key.Pad0]);
        Add(224, [Key.Control, Key.Shift, Key.Alt]);
        Add(228, [Key.Control, Key.Shift, Key.Alt]);
        return map.ToFrozenDictionary();

        void Add(int place, Key[] keys)
        {
            foreach (var key in keys)
            {
                map.Add(place++, key);
            }
        }
    }

    /// <summary>A key or button that went down or up, or a character that was written.</summary>
    private readonly record struct Change(
        bool IsDown, Key? Key = null, char Character = '\0', PointerButtons Button = PointerButtons.None, Point? Place = null, bool IsRepeated = false);
}
