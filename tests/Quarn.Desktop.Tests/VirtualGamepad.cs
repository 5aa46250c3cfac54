using System.Runtime.InteropServices;

namespace Quarn.Desktop.Tests;

/// <summary>A gamepad that exists in the window library only.</summary>
internal sealed partial class VirtualGamepad
{
    private const int GameController = 1;

    private readonly int _index;
    private readonly nint _joystick;

    static VirtualGamepad() => NativeLibrary.SetDllImportResolver(typeof(VirtualGamepad).Assembly, Sdl.Resolve);

    private VirtualGamepad(int index)
    {
        _index = index;
        _joystick = Open(index);
    }

    public static VirtualGamepad Attach() => new(AttachVirtual(GameController, 6, 15, 0));

    public void Press(int button) => Assert.Equal(0, SetButton(_joystick, button, 1));

    public void Detach()
    {
        Close(_joystick);
        Assert.Equal(0, DetachVirtual(_index));
    }

    [LibraryImport("SDL2", EntryPoint = "SDL_HideWindow")]
    public static partial void HideWindow(nint window);

    [LibraryImport("SDL2", EntryPoint = "SDL_ShowWindow")]
    public static partial void ShowWindow(nint window);

    [LibraryImport("SDL2", EntryPoint = "SDL_JoystickAttachVirtual")]
    private static partial int AttachVirtual(int type, int axes, int buttons, int hats);

    [LibraryImport("SDL2", EntryPoint = "SDL_JoystickDetachVirtual")]
    private static partial int DetachVirtual(int index);

    [LibraryImport("SDL2", EntryPoint = "SDL_JoystickOpen")]
    private static partial nint Open(int index);

    [LibraryImport("SDL2", EntryPoint = "SDL_JoystickClose")]
    private static partial void Close(nint joystick);

    [LibraryImport("SDL2", EntryPoint = "SDL_JoystickSetVirtualButton")]
    private static partial int SetButton(nint joystick, int button, byte value);
}
