using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>The memory of the C library on Linux, where decoded pictures and the graphics driver's copies lie.</summary>
internal static unsafe class NativeHeap
{
    private const int MapThresholdOption = -3;
    private const int LargeBlock = 256 << 10;

    /// <summary>Lets a freed picture go back to the system. By default the library keeps blocks of up to 32 MB, for each thread.</summary>
    public static void ReturnLargeBlocks()
    {
        if (Find("mallopt") is not 0 and var setOption)
        {
            _ = ((delegate* unmanaged[Cdecl]<int, int, int>)setOption)(MapThresholdOption, LargeBlock);
        }
    }

    /// <summary>Gives back the gaps that small blocks have left.</summary>
    public static void Trim()
    {
        if (Find("malloc_trim") is not 0 and var trim)
        {
            _ = ((delegate* unmanaged[Cdecl]<nuint, int>)trim)(0);
        }
    }

    private static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var address)
            ? address
            : 0;
}
