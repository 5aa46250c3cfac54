namespace Pelvane.Gloamvale;

/// <summary>Moves the selection and confirms with the game's own buttons.</summary>
internal sealed class GamePadNavigation : INavigationInput
{
    private static readonly GamePad.MenuButton Confirm = new(GamePad.ButtonType.A);
    private static readonly GamePad.MenuButton Cancel = new(GamePad.ButtonType.B);

    /// <summary>
    /// Whether the player is on his way out of a window, which Escape closes when it is let go. A thumb that hits both buttons, or a key that
    /// comes too early, must not use up or buy anything.
    /// </summary>
    public static bool IsLeaving => GamePad.GetButtonDown(Cancel) || Input.IsDown(Key.Escape) || Input.WasReleased(Key.Escape);

    public bool IsConfirming => (GamePad.GetButtonDown(Confirm) || Input.WasPressed(Key.PadEnter)) && !IsLeaving;

    public bool IsCanceling => GamePad.GetButtonDown(Cancel);

    public float GetPush(MoveDirection way) => GamePad.GetValue(way switch
    {
        MoveDirection.Up => GamePad.DPadButtonType.Up,
        MoveDirection.Right => GamePad.DPadButtonType.Right,
        MoveDirection.Down => GamePad.DPadButtonType.Down,
        _ => GamePad.DPadButtonType.Left,
    });
}
