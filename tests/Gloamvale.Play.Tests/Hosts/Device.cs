namespace Gloamvale.Play.Tests;

/// <summary>What somebody plays with.</summary>
public enum Device
{
    Mouse,
    Keyboard,
    Gamepad,
}
