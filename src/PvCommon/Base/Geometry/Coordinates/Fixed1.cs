using System.Runtime.InteropServices;

namespace PvCommon.Geometry;

public readonly struct Fixed1<T> : IFixedArrayAccessor<T, Fixed1<T>.Array>
    where T : unmanaged
{
    public static int Length => 1;

    public static Array New() => default;

    public static Span<T> AsSpan(ref Array array) => MemoryMarshal.CreateSpan(ref array.Item1, Length);

    public static ref T At(ref Array array, int i) => ref AsSpan(ref array)[i];

    public struct Array(T item1) : IFixedArray<T>
    {
        public T Item1 = item1;

        public static implicit operator Array(T item) => new(item);

        public override readonly string ToString() => $"({Item1})";
    }
}
