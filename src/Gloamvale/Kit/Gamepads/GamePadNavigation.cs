namespace Pelvane.Gloamvale;

/// <summary>Moves the selection and confirms with the game's own buttons.</summary>
internal sealed class GamePadNavigation : INavigationInput
{
    private static readonly GamePad.MenuButton Confirm = new(GamePad.ButtonType.A);
    private static readonly GamePad.MenuButton Cancel = new(GamePad.ButtonType.B);

    /// <summary>A thumb that hits both buttons at once must not use up or buy anything.</summary>
    public bool IsConfirming => (GamePad.GetButtonDown(Confirm) || Input.WasPressed(Key.PadEnter)) && !IsCanceling;

    public bool IsCanceling => GamePad.GetButtonDown(Cancel);

    public float GetPush(MoveDirection way) => GamePad.GetValue(way switch
    {
        MoveDirection.Up => GamePad.DPadButtonType.Up,
        MoveDirection.Right => GamePad.DPadButtonType.Right,
        MoveDirection.Down => GamePad.DPadButtonType.Down,
        _ => GamePad.DPadButtonType.Left,
    });
}
