using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>The window system of most Linux desktops.</summary>
internal static partial class X11
{
    private const int Viewable = 2;

    /// <summary>Whether neither a window nor the frame around it has been taken off the screen.</summary>
    public static bool IsViewable(nint display, nuint window) => GetWindowAttributes(display, window, out var attributes) == 0 || attributes.MapState == Viewable;

    [LibraryImport("libX11.so.6", EntryPoint = "XGetWindowAttributes")]
    private static partial int GetWindowAttributes(nint display, nuint window, out WindowAttributes attributes);

    /// <summary>As a 64-bit program gets them.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 136)]
    private readonly struct WindowAttributes
    {
        [FieldOffset(92)] public readonly int MapState;
    }
}
