namespace Quarn;

/// <summary>The arrow keys, the directional pad and the left stick; Enter, Space and the lower face button confirm.</summary>
public sealed class CommonNavigationInput : INavigationInput
{
    public bool IsConfirming =>
        Input.WasPressed(Key.Enter) || Input.WasPressed(Key.PadEnter) || Input.WasPressed(Key.Space) || Input.WasPressed(GamepadButtons.South);

    public bool IsCanceling => Input.WasPressed(Key.Escape) || Input.WasPressed(GamepadButtons.East);

    public float GetPush(MoveDirection way)
    {
        var (key, buttons) = way switch
        {
            MoveDirection.Up => (Key.Up, GamepadButtons.Up | GamepadButtons.LeftStickUp),
            MoveDirection.Down => (Key.Down, GamepadButtons.Down | GamepadButtons.LeftStickDown),
            MoveDirection.Left => (Key.Left, GamepadButtons.Left | GamepadButtons.LeftStickLeft),
            _ => (Key.Right, GamepadButtons.Right | GamepadButtons.LeftStickRight),
        };
        return Input.IsDown(key) ? 1 : Input.GetValue(buttons);
    }
}
