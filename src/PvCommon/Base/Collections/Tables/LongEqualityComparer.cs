/*
 * Compares longs by value; the hash mixes both halves, so 1L << 32 gives 1.
 */
namespace GeneratedCommon.Common;

public readonly struct LongEqualityComparer : IEqualityComparer<long>
{
    public bool Equals(long x, long y) => x == y;

    public int GetHashCode(long obj) => (int)obj ^ (int)(obj >> 32);
}
