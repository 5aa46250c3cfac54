using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;
using Vector2 = System.Numerics.Vector2;

namespace Quarn.Desktop;

/// <summary>The calls into the window library that MonoGame doesn't pass on.</summary>
internal static partial class Sdl
{
    private const string Library = "SDL2";
    private const uint Hidden = 0x8;
    private const uint Minimized = 0x40;
    private const uint Focused = 0x200;
    private const uint Audio = 0x10;
    private const ushort NativeFloats = 0x8120;
    private const uint BytesRgba = 0x16762004;
    private const uint ErrorSign = 0x10;

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Resolve);

    /// <summary>Told about every event, on the main thread, while the window library collects them.</summary>
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    public delegate int EventWatch(nint data, in Event happened);

    /// <summary>Whether the window is minimized, or hidden as on another workspace.</summary>
    public static bool IsOutOfSight(nint window)
    {
        if ((GetWindowFlags(window) & (Minimized | Hidden)) != 0)
        {
            return true;
        }

        // The window library misses it when a window manager hides the window by taking it out of its frame.
        var native = new NativeWindow { MajorVersion = 2 };
        return Environment.Is64BitProcess && GetNativeWindow(window, ref native) != 0 && native.System == NativeWindow.X11System
            && !X11.IsViewable(native.Display, native.Window);
    }

    /// <summary>Whether the player's keys go to this window.</summary>
    public static bool HasFocus(nint window) => (GetWindowFlags(window) & Focused) != 0;

    /// <summary>Whether the window library found no display and pretends that there is one.</summary>
    public static bool IsUnseen => Marshal.PtrToStringUTF8(GetCurrentVideoDriver()) is null or "dummy" or "offscreen" or "evdev";

    /// <summary>The size of the window's screen without the desktop's own bars.</summary>
    public static Vector2 GetFreeSize(nint window)
    {
        _ = GetDisplayUsableBounds(Math.Max(GetDisplayOf(window), 0), out var free);
        return new Vector2(free.Width, free.Height);
    }

    public static void SetIcon(nint window, SKBitmap picture)
    {
        var surface = CreateSurface(picture.GetPixels(), picture.Width, picture.Height, 32, picture.RowBytes, BytesRgba);
        SetWindowIcon(window, surface);
        FreeSurface(surface);
    }

    /// <summary>On Windows, sizes are then in the screen's own pixels, and the system doesn't enlarge a small picture. Works before the first window only.</summary>
    public static void AnnounceScaling() => _ = SetHint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");

    /// <summary>Lets the system's input method make characters of the keys in the focused window; it keeps those keys to itself.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void StartTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void StopTextInput();

    /// <summary>Shows a message in a window of the system's own and waits until it is closed.</summary>
    public static void ShowError(string title, string message) => _ = ShowMessageBox(ErrorSign, title, message, 0);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowMinimumSize"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void SetMinimumSize(nint window, int width, int height);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void AddEventWatch(EventWatch watch, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void RemoveEventWatch(EventWatch watch, nint data);

    /// <summary>Opens the sound card for stereo floats and starts it; 0 when there is none.</summary>
    public static uint OpenSound(int sampleRate, int blockFrames)
    {
        var wanted = new SoundFormat { SampleRate = sampleRate, Format = NativeFloats, Channels = 2, BlockFrames = (ushort)blockFrames };
        if (InitSubSystem(Audio) != 0)
        {
            return 0;
        }

        var device = OpenAudioDevice(0, 0, wanted, 0, 0);
        if (device == 0)
        {
            // The next try looks for sound servers anew.
            QuitSubSystem(Audio);
            return 0;
        }

        PauseAudioDevice(device, 0);
        return device;
    }

    public static void CloseSound(uint device)
    {
        if (device != 0)
        {
            CloseAudioDevice(device);
            QuitSubSystem(Audio);
        }
    }

    public static bool IsSoundWorking(uint device) => GetAudioDeviceStatus(device) != 0;

    public static void QueueSound(uint device, ReadOnlySpan<float> samples) =>
        _ = QueueAudio(device, samples, (uint)(samples.Length * sizeof(float)));

    /// <summary>Bytes that wait to be played.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetQueuedAudioSize"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial uint GetQueuedSound(uint device);

    [LibraryImport(Library, EntryPoint = "SDL_CloseAudioDevice"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void CloseAudioDevice(uint device);

    /// <summary>What the player has chosen for the whole system.</summary>
    public static Locale GetLocale()
    {
        var names = GetPreferredLocales();
        if (names == 0)
        {
            return Locale.Parse(null);
        }

        // The first of a list of pairs: a language and, perhaps, a country.
        var (language, country) = (Marshal.ReadIntPtr(names), Marshal.ReadIntPtr(names, nint.Size));
        var locale = Locale.Parse($"{Marshal.PtrToStringUTF8(language)}_{Marshal.PtrToStringUTF8(country)}");
        Free(names);
        return locale;
    }

    public static string GetClipboard()
    {
        var text = GetClipboardText();
        var copy = Marshal.PtrToStringUTF8(text) ?? "";
        Free(text);
        return copy;
    }

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int SetClipboard(string text);

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_GetPreferredLocales"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint GetPreferredLocales();

    [LibraryImport(Library, EntryPoint = "SDL_free"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void Free(nint memory);

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int SetHint(string name, string value);

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int ShowMessageBox(uint flags, string title, string message, nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial uint GetWindowFlags(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowWMInfo"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetNativeWindow(nint window, ref NativeWindow native);

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint GetCurrentVideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowDisplayIndex"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetDisplayOf(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayUsableBounds"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetDisplayUsableBounds(int display, out Area free);

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceWithFormatFrom"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint CreateSurface(nint pixels, int width, int height, int depth, int rowBytes, uint format);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void SetWindowIcon(nint window, nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_InitSubSystem"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int InitSubSystem(uint systems);

    [LibraryImport(Library, EntryPoint = "SDL_QuitSubSystem"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void QuitSubSystem(uint systems);

    [LibraryImport(Library, EntryPoint = "SDL_OpenAudioDevice"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial uint OpenAudioDevice(nint name, int isCapture, in SoundFormat wanted, nint obtained, int allowedChanges);

    [LibraryImport(Library, EntryPoint = "SDL_PauseAudioDevice"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void PauseAudioDevice(uint device, int isPaused);

    [LibraryImport(Library, EntryPoint = "SDL_GetAudioDeviceStatus"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetAudioDeviceStatus(uint device);

    [LibraryImport(Library, EntryPoint = "SDL_QueueAudio"), UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int QueueAudio(uint device, ReadOnlySpan<float> samples, uint bytes);

    /// <summary>Finds the library under the name that MonoGame's own package gives it.</summary>
    internal static nint Resolve(string name, Assembly assembly, DllImportSearchPath? path)
    {
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return name == Library ? NativeLibrary.Load(file, assembly, path) : 0;
    }

    /// <summary>The start of an event, as far as windows, keys, text, the mouse and gamepads fill it.</summary>
    [StructLayout(LayoutKind.Explicit)]
    public readonly struct Event
    {
        public const uint WindowChange = 0x200;
        public const uint KeyDown = 0x300;
        public const uint KeyUp = 0x301;
        public const uint TextInput = 0x303;
        public const uint MouseMotion = 0x400;
        public const uint MouseButtonDown = 0x401;
        public const uint MouseButtonUp = 0x402;
        public const uint GamepadButtonDown = 0x651;
        public const uint TouchMouse = uint.MaxValue;
        public const byte FocusLost = 13;

        [FieldOffset(0)]
        public readonly uint Type;

        /// <summary>Which mouse it is.</summary>
        [FieldOffset(12)]
        public readonly uint Device;

        [FieldOffset(16)]
        public readonly byte Button;

        [FieldOffset(20)]
        public readonly int X;

        [FieldOffset(24)]
        public readonly int Y;

        /// <summary>Where a key lies, as the USB standard numbers the places.</summary>
        [FieldOffset(16)]
        public readonly int Place;

        /// <summary>What the player's layout makes of a key: a character, or a large number.</summary>
        [FieldOffset(20)]
        public readonly int Symbol;

        [FieldOffset(12)]
        public readonly byte GamepadButton;

        /// <summary>What has become of a window.</summary>
        [FieldOffset(12)]
        public readonly byte Change;

        [FieldOffset(13)]
        private readonly byte _isRepeated;

        [FieldOffset(12)]
        private readonly TextBytes _text;

        /// <summary>Whether a key goes down only because it is held.</summary>
        public bool IsRepeated => _isRepeated != 0;

        /// <summary>What was written.</summary>
        public string Text => Encoding.UTF8.GetString(_text[..((ReadOnlySpan<byte>)_text).IndexOf((byte)0)]);

        [InlineArray(32)]
        private struct TextBytes
        {
            private byte _first;
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Area
    {
        public readonly int X;
        public readonly int Y;
        public readonly int Width;
        public readonly int Height;
    }

    /// <summary>What the system calls a window, as far as X11 fills it.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 72)]
    private struct NativeWindow
    {
        public const int X11System = 2;

        public byte MajorVersion;
        public byte MinorVersion;
        public byte PatchVersion;
        public int System;
        public nint Display;
        public nuint Window;
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct SoundFormat
    {
        public int SampleRate;
        public ushort Format;
        public byte Channels;
        public byte Silence;
        public ushort BlockFrames;
        public ushort Padding;
        public uint Size;
        public nint Callback;
        public nint CallbackData;
    }
}
