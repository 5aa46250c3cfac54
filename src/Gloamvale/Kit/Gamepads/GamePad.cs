using System.Reactive.Linq;

namespace Pelvane.Gloamvale;

/// <summary>
/// All buttons of the game, pressed on a gamepad or on the keyboard. <see cref="GamePadController"/> makes events of them and
/// ties them to what is on the screen.
/// </summary>
public static partial class GamePad
{
    private static readonly PlayerActions _playerActions = new();

    /// <summary>Always true: a keyboard presses the same buttons.</summary>
    public static bool IsConnected => true;

    /// <summary>Whether gamepads press buttons too, as the player has chosen in the options.</summary>
    public static bool AcceptsGamepads { get; set; } = true;

    /// <summary>Whether the last button was pressed on a gamepad, so that the screen names its buttons and not the keys.</summary>
    public static bool IsGamepadInHand { get; private set; }

    /// <summary>Signals when a gamepad comes or goes.</summary>
    public static IObservable<Null?> ConnectionChanged { get; } = Observable.Merge(
        Observable.FromEvent<GamepadState>(static handler => Input.GamepadAttached += handler, static handler => Input.GamepadAttached -= handler),
        Observable.FromEvent<GamepadState>(static handler => Input.GamepadDetached += handler, static handler => Input.GamepadDetached -= handler))
        .Select(static _ => default(Null));

    public static bool InGameEnabled
    {
        get => _playerActions.InGameEnabled;
        set => _playerActions.InGameEnabled = value;
    }

    /// <summary>Whether the face buttons that confirm and cancel have changed places.</summary>
    public static bool IsSwapButtons =>
        _playerActions.TryGetPlayerAction(new MenuButton(ButtonType.A), out var action) && action.Pad != GamepadButtons.South;

    public static bool GetAnyButtonDown => _playerActions.GetAnyButtonDown;

    /// <summary>From -1 to 1, upwards.</summary>
    public static float LeftVertical => GetValue(DPadButtonType.Up) - GetValue(DPadButtonType.Down);

    /// <summary>From -1 to 1, to the right.</summary>
    public static float LeftHorizontal => GetValue(DPadButtonType.Right) - GetValue(DPadButtonType.Left);

    public static float RightVertical => AcceptsGamepads && Input.Gamepads is [var pad, ..] ? pad.RightStick.Y : 0;

    public static float RightHorizontal => AcceptsGamepads && Input.Gamepads is [var pad, ..] ? pad.RightStick.X : 0;

    public static ButtonBase[] GetAllButtonTypes() => PlayerActions.GetAllButtonTypes();

    /// <summary>Whether the button went down in this frame.</summary>
    public static bool GetButtonDown(ButtonBase button) => _playerActions.TryGetPlayerAction(button, out var action) && action.WasPressed;

    /// <summary>Whether the button went up in this frame.</summary>
    public static bool GetButtonUp(ButtonBase button) => _playerActions.TryGetPlayerAction(button, out var action) && action.WasReleased;

    /// <summary>Whether the button is held.</summary>
    public static bool GetButton(ButtonBase button) => _playerActions.TryGetPlayerAction(button, out var action) && action.IsDown;

    /// <summary>The names of the keys that press the button; null for a button that nothing presses.</summary>
    public static string[]? GetKeyBindings(ButtonBase button) =>
        _playerActions.TryGetPlayerAction(button, out var action) ? [.. action.Keys.Select(GetKeyName)] : null;

    /// <summary>Exchanges the face buttons that confirm and cancel, or puts them back. The keys stay.</summary>
    public static void SwapButtons(bool isSwap)
    {
        _playerActions.SwapButtons(isSwap);
    }

    /// <summary>Notices which device the player uses. False when it is still the same.</summary>
    internal static bool UpdateDevice()
    {
        var isStillInHand = IsGamepadInHand && !Input.WasAnyKeyPressed && Input.Gamepads is not [];
        var isGamepad = AcceptsGamepads && (isStillInHand || Input.WasPressed((GamepadButtons)~0));
        if (isGamepad == IsGamepadInHand)
        {
            return false;
        }

        IsGamepadInHand = isGamepad;
        return true;
    }

    internal static float GetValue(DPadButtonType type) => _playerActions.GetValue(new DPadButton(type));

    private static string GetKeyName(Key key) => key switch
    {
        >= Key.Digit0 and <= Key.Digit9 => ((int)(key - Key.Digit0)).ToString(System.Globalization.CultureInfo.InvariantCulture),
        Key.Escape => "Esc",
        Key.Control => "Ctrl",
        Key.Left => "←",
        Key.Right => "→",
        Key.Up => "↑",
        Key.Down => "↓",
        _ => key.ToString(),
    };
}
