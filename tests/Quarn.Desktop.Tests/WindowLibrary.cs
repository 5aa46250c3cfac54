using System.Runtime.InteropServices;

namespace Quarn.Desktop.Tests;

/// <summary>What only tests ask of the window library.</summary>
internal static partial class WindowLibrary
{
    private const string Library = "SDL2";

    static WindowLibrary() => NativeLibrary.SetDllImportResolver(typeof(WindowLibrary).Assembly, Sdl.Resolve);

    [LibraryImport(Library, EntryPoint = "SDL_HideWindow")]
    public static partial void HideWindow(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_ShowWindow")]
    public static partial void ShowWindow(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickAttachVirtual")]
    public static partial int AttachJoystick(int type, int axes, int buttons, int hats);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickDetachVirtual")]
    public static partial int DetachJoystick(int index);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickOpen")]
    public static partial nint OpenJoystick(int index);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickClose")]
    public static partial void CloseJoystick(nint joystick);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickSetVirtualButton")]
    public static partial int SetButton(nint joystick, int button, byte value);

    /// <summary>Whether the system's input method may take the letters for itself.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_IsTextInputActive")]
    [return: MarshalAs(UnmanagedType.Bool)]
    public static partial bool IsWriting();

    [LibraryImport(Library, EntryPoint = "SDL_PushEvent")]
    public static partial int PushEvent(ReadOnlySpan<byte> happened);
}
