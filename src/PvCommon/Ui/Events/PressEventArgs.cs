/*
 * Tells the two PressEventPattern cases apart: true for pressed, false for let go.
 */
namespace PvCommon.UI.Controls;

public sealed class PressEventArgs(bool isPressed) : EventArgs
{
    public bool IsPressed { get; } = isPressed;
}
