namespace PvCommon.Geometry;

public static class FixedArray<T, TArray, TArrayAccessor>
    where T : IEquatable<T>
    where TArray : struct, IFixedArray<T>
    where TArrayAccessor : struct, IFixedArrayAccessor<T, TArray>
{
    public static bool Equals(TArray x, TArray y) => TArrayAccessor.AsSpan(ref x).SequenceEqual(TArrayAccessor.AsSpan(ref y));
}
