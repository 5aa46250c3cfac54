/*
 * Compares uints by value and reuses their 32 bits as the hash.
 */
namespace GeneratedCommon.Common;

public readonly struct UIntEqualityComparer : IEqualityComparer<uint>
{
    public bool Equals(uint x, uint y) => x == y;

    public int GetHashCode(uint obj) => (int)obj;
}
