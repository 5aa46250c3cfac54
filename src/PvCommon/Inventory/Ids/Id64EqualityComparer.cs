/*
 * Compares and hashes 64-bit ids through the id type's own operator and hash code.
 */
namespace GeneratedCommon.CommonTypes;

public readonly struct Id64EqualityComparer<T> : IEqualityComparer<Id64<T>>
{
    public bool Equals(Id64<T> x, Id64<T> y) => x == y;

    public int GetHashCode(Id64<T> id) => id.GetHashCode();
}
