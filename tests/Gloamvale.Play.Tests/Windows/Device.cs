namespace Gloamvale.Play.Tests.Windows;

/// <summary>What somebody plays with.</summary>
public enum Device
{
    Mouse,
    Keyboard,
    Gamepad,
}
