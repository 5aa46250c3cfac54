namespace Quarn.Desktop.Tests;

/// <summary>A gamepad that exists in the window library only.</summary>
internal sealed class VirtualGamepad
{
    private const int GameController = 1;

    private readonly int _index;
    private readonly nint _joystick;

    private VirtualGamepad(int index)
    {
        _index = index;
        _joystick = WindowLibrary.OpenJoystick(index);
    }

    public static VirtualGamepad Attach() => new(WindowLibrary.AttachJoystick(GameController, 6, 15, 0));

    public void Press(int button) => Assert.Equal(0, WindowLibrary.SetButton(_joystick, button, 1));

    /// <summary>Presses a button and lets it go before anybody can look.</summary>
    public static void Tap(byte button) => WindowLibrary.Send(Sdl.Event.GamepadButtonDown, 12, [button]);

    public void Detach()
    {
        WindowLibrary.CloseJoystick(_joystick);
        Assert.Equal(0, WindowLibrary.DetachJoystick(_index));
    }
}
