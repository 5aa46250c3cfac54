using System.Runtime.InteropServices;

namespace GeneratedCommon.CommonTypes.Unsafe;

/// <summary>Sees ids as ints and ints as ids without copying. They come as spans: the runtime breaks on an array under a false type.</summary>
public static class UnsafeIdExtensions
{
    public static Span<int> UnsafeToIntArray<T>(this Id<T>[] ids) => MemoryMarshal.Cast<Id<T>, int>(ids.AsSpan());

    public static Span<Id<T>> UnsafeToIdAarray<T>(this int[] values) => MemoryMarshal.Cast<int, Id<T>>(values.AsSpan());
}
