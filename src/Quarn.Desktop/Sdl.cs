using System.Reflection;
using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>The few calls into the window library that MonoGame doesn't pass on.</summary>
internal static partial class Sdl
{
    private const string Library = "SDL2";
    private const uint Minimized = 0x40;

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Resolve);

    /// <summary>Told about every event, on the main thread, while the window library collects them.</summary>
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    public delegate int EventWatch(nint data, in Event happened);

    public static bool IsMinimized(nint window) => (GetWindowFlags(window) & Minimized) != 0;

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    [UnmanagedCallConv(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    public static partial void AddEventWatch(EventWatch watch, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    [UnmanagedCallConv(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    public static partial void RemoveEventWatch(EventWatch watch, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    [UnmanagedCallConv(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static partial uint GetWindowFlags(nint window);

    // The name under which MonoGame's own package brings the library.
    private static nint Resolve(string name, Assembly assembly, DllImportSearchPath? path)
    {
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return name == Library ? NativeLibrary.Load(file, assembly, path) : 0;
    }

    /// <summary>The start of an event, as far as mouse buttons fill it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    public readonly struct Event
    {
        public const uint MouseButtonDown = 0x401;
        public const uint MouseButtonUp = 0x402;
        public const uint TouchMouse = uint.MaxValue;

        public readonly uint Type;
        public readonly uint Timestamp;
        public readonly uint Window;
        public readonly uint Device;
        public readonly byte Button;
        public readonly byte State;
        public readonly byte Clicks;
        public readonly byte Padding;
        public readonly int X;
        public readonly int Y;
    }
}
