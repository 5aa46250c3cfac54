using System.Runtime.CompilerServices;

namespace PvCommon;

public static class EnumExtensions
{
    /// <summary>Whether the values share a bit, where <see cref="Enum.HasFlag"/> asks for all of them.</summary>
    public static bool HasBitFlag<T>(this T x, T y)
        where T : struct, Enum => (ToBits(x) & ToBits(y)) != 0;

    private static ulong ToBits<T>(T value)
        where T : struct =>
        Unsafe.SizeOf<T>() switch
        {
            1 => Unsafe.BitCast<T, byte>(value),
            2 => Unsafe.BitCast<T, ushort>(value),
            4 => Unsafe.BitCast<T, uint>(value),
            8 => Unsafe.BitCast<T, ulong>(value),
            _ => throw new InvalidOperationException(),
        };
}
