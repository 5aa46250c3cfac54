/*
 * Compares and hashes ids through the id type's own operator and hash code.
 */
namespace GeneratedCommon.CommonTypes;

public readonly struct IdEqualityComparer<T> : IEqualityComparer<Id<T>>
{
    public bool Equals(Id<T> x, Id<T> y) => x == y;

    public int GetHashCode(Id<T> id) => id.GetHashCode();
}
