/*
 * Compares ints by value and uses the number itself as its hash.
 */
namespace GeneratedCommon.Common;

public readonly struct IntEqualityComparer : IEqualityComparer<int>
{
    public bool Equals(int x, int y) => x == y;

    public int GetHashCode(int obj) => obj;
}
