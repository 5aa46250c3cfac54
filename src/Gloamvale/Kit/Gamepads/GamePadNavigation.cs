namespace Pelvane.Gloamvale;

/// <summary>Moves the selection and confirms with the game's own buttons.</summary>
internal sealed class GamePadNavigation : INavigationInput
{
    private const float Threshold = 0.5f;

    private static readonly GamePad.MenuButton Confirm = new(GamePad.ButtonType.A);
    private static readonly GamePad.MenuButton Cancel = new(GamePad.ButtonType.B);

    public MoveDirection? Direction => (GamePad.LeftHorizontal, GamePad.LeftVertical) switch
    {
        (_, > Threshold) => MoveDirection.Up,
        (_, < -Threshold) => MoveDirection.Down,
        (> Threshold, _) => MoveDirection.Right,
        (< -Threshold, _) => MoveDirection.Left,
        _ => null,
    };

    public bool IsConfirming => GamePad.GetButtonDown(Confirm) || Input.WasPressed(Key.PadEnter);

    public bool IsCanceling => GamePad.GetButtonDown(Cancel);
}
