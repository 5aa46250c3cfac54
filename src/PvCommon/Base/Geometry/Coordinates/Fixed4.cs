using System.Runtime.InteropServices;

namespace PvCommon.Geometry;

public readonly struct Fixed4<T> : IFixedArrayAccessor<T, Fixed4<T>.Array>
    where T : unmanaged
{
    public static int Length => 4;

    public static Array New() => default;

    public static Span<T> AsSpan(ref Array array) => MemoryMarshal.CreateSpan(ref array.Item1, Length);

    public static ref T At(ref Array array, int i) => ref AsSpan(ref array)[i];

    public struct Array(T item1, T item2, T item3, T item4) : IFixedArray<T>
    {
        public T Item1 = item1;
        public T Item2 = item2;
        public T Item3 = item3;
        public T Item4 = item4;

        public static implicit operator Array((T, T, T, T) items) => new(items.Item1, items.Item2, items.Item3, items.Item4);

        public override readonly string ToString() => $"({Item1}, {Item2}, {Item3}, {Item4})";
    }
}
