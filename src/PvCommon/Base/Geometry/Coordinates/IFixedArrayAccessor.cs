namespace PvCommon.Geometry;

/// <summary>Reaches the coordinates of a point in place.</summary>
public interface IFixedArrayAccessor<T, TArray>
    where TArray : struct, IFixedArray<T>
{
    static abstract int Length { get; }

    static abstract TArray New();

    static abstract Span<T> AsSpan(ref TArray array);

    static abstract ref T At(ref TArray array, int i);
}
