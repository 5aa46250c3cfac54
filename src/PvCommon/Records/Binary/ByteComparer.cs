/*
 * Compares bytes by value and uses the byte as its own hash code, so different bytes never share
 * one.
 */
namespace GeneratedCommon.Serialization.Binary;

public readonly struct ByteComparer : IEqualityComparer<byte>
{
    public bool Equals(byte x, byte y) => x == y;

    public int GetHashCode(byte value) => value;
}
