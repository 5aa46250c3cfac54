/*
 * Binds the SDL2 calls that tests need to hide the window and to act as a joystick without
 * hardware, and forges events for the window library. The static constructor sets the resolver
 * before the first import runs, so the name SDL2 is looked up by Sdl.Resolve. Send builds a raw
 * event and hands it to the private PushEvent.
 */
using System.Runtime.InteropServices;

namespace Quarn.Desktop.Tests;

/// <summary>What only tests ask of the window library.</summary>
internal static partial class WindowLibrary
{
    private const string Library = "SDL2";
    private const int EventLength = 56;

    /// <summary>
    /// .NET accepts one resolver for each assembly and throws at a second, so no other class of
    /// this assembly may set its own.
    /// </summary>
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

    /// <summary>Lets something happen.</summary>
    /// <param name="type">What it is.</param>
    /// <param name="start">Where its content begins.</param>
    /// <param name="content">The rest is zero.</param>
    public static void Send(uint type, int start, byte[] content)
    {
        // SDL copies a whole event whatever its type, so the buffer has full length even for one
        // byte of content. CopyTo throws if the content would run past its end.
        var happened = new byte[EventLength];
        BitConverter.TryWriteBytes(happened, type);
        content.CopyTo(happened, start);
        // SDL returns 1 when the event was queued, 0 when a filter dropped it and a negative
        // number on failure.
        Assert.Equal(1, PushEvent(happened));
    }

    [LibraryImport(Library, EntryPoint = "SDL_PushEvent")]
    private static partial int PushEvent(ReadOnlySpan<byte> happened);
}
