namespace Quarn;

/// <summary>The arrow keys, the directional pad and the left stick; Enter, Space and the lower face button confirm.</summary>
public sealed class CommonNavigationInput : INavigationInput
{
    public MoveDirection? Direction => this switch
    {
        _ when Input.IsDown(Key.Up) || Input.IsDown(GamepadButtons.Up | GamepadButtons.LeftStickUp) => MoveDirection.Up,
        _ when Input.IsDown(Key.Down) || Input.IsDown(GamepadButtons.Down | GamepadButtons.LeftStickDown) => MoveDirection.Down,
        _ when Input.IsDown(Key.Left) || Input.IsDown(GamepadButtons.Left | GamepadButtons.LeftStickLeft) => MoveDirection.Left,
        _ when Input.IsDown(Key.Right) || Input.IsDown(GamepadButtons.Right | GamepadButtons.LeftStickRight) => MoveDirection.Right,
        _ => null,
    };

    public bool IsConfirming =>
        Input.WasPressed(Key.Enter) || Input.WasPressed(Key.PadEnter) || Input.WasPressed(Key.Space) || Input.WasPressed(GamepadButtons.South);

    public bool IsCanceling => Input.WasPressed(Key.Escape) || Input.WasPressed(GamepadButtons.East);
}
